import {useCallback, useState} from 'react';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A state that grows: a new list is appended to the old one, a record's fields are laid over the old ones. */
export function useDeepState<State>(initial: State) {
  const [state, setState] = useState(initial);
  const grow = useCallback((next: Partial<State> | State | null) => {
    setState(current => {
      if (next === null && isRecord(current)) return current;
      if (Array.isArray(current) && Array.isArray(next)) return [...current, ...next] as State;
      return isRecord(current) && isRecord(next) ? {...current, ...next} : (next as State);
    });
  }, []);
  return [state, grow] as const;
}
