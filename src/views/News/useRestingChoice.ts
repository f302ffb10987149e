import {useCallback, useEffect, useState} from 'react';

/**
 * What is chosen above a list, for buyers who tap their way through: each tap empties the list at once, but it loads
 * only after the taps have rested for so many milliseconds. `turn` counts the taps.
 */
export function useRestingChoice(milliseconds: number) {
  const [choice, setChoice] = useState({index: 0, turn: 0, isAtRest: true});
  const {turn, isAtRest} = choice;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tap starts the wait anew.
  useEffect(() => {
    if (isAtRest) return undefined;
    const timer = setTimeout(() => setChoice(now => ({...now, isAtRest: true})), milliseconds);
    return () => clearTimeout(timer);
  }, [turn, isAtRest, milliseconds]);
  const choose = useCallback(
    (index: number) => setChoice(now => ({index, turn: now.turn + 1, isAtRest: false})),
    [],
  );
  return {...choice, choose};
}
