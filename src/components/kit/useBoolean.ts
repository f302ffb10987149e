import {useCallback, useState} from 'react';

/** A yes or no, with the ways to change it. */
export function useBoolean(initial = false) {
  const [state, setState] = useState(initial);
  const toggle = useCallback(() => setState(current => !current), []);
  const setTrue = useCallback(() => setState(true), []);
  const setFalse = useCallback(() => setState(false), []);
  return {state, toggle, setTrue, setFalse};
}
