import {useState} from 'react';

/** Whether a document still stands where its page has found it. Else a colleague has taken the step meanwhile. */
export function useIsUntouched({interiorState}: {interiorState: number}) {
  const [found] = useState(interiorState);
  return interiorState === found;
}
