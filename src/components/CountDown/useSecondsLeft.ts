import {useCallback, useEffect, useState} from 'react';
import {AppState} from 'react-native';

const SECOND = 1000;

type Run = {left: number; endsAt: number};

const begin = (seconds: number): Run => ({left: seconds, endsAt: Date.now() + seconds * SECOND});

/** What is left now. `min` is never passed over, however long the phone slept: somebody may be waiting for it. */
function lookAgain(run: Run, min: number): Run {
  const left = Math.max(0, Math.round((run.endsAt - Date.now()) / SECOND));
  if (run.left > min && left < min) return begin(min);
  return left === run.left ? run : {...run, left};
}

/**
 * Counts whole seconds down towards an end time, so that time in the background counts as well, and once.
 * Gives the seconds left and the function that starts anew.
 */
export function useSecondsLeft(first = 0, min = 0) {
  const [run, setRun] = useState(() => begin(first));
  const {endsAt} = run;
  const isRunning = run.left > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new end time starts a new second
  useEffect(() => {
    if (!isRunning) return;
    const look = () => setRun(old => lookAgain(old, min));
    const ticker = setInterval(look, SECOND);
    const appState = AppState.addEventListener('change', state => state === 'active' && look());
    return () => {
      clearInterval(ticker);
      appState.remove();
    };
  }, [isRunning, endsAt, min]);

  const start = useCallback((seconds: number) => setRun(begin(seconds)), []);
  return [run.left, start] as const;
}
