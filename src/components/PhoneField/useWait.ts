import {useEffect, useState} from 'react';

const SECOND = 1000;
const WAIT = 60 * SECOND;

/** The pause before another code can be asked for: "59s" to "00s", then nothing. Time in the background counts. */
export function useWait() {
  const [end, setEnd] = useState(0);
  const [now, setNow] = useState(0);
  const isWaiting = now < end;

  useEffect(() => {
    if (!isWaiting) return;
    const ticker = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(ticker);
  }, [isWaiting]);

  function start() {
    setNow(Date.now());
    setEnd(Date.now() + WAIT);
  }

  const seconds = Math.min(59, Math.round((end - now) / SECOND) - 1);
  return {text: isWaiting ? `${String(Math.max(0, seconds)).padStart(2, '0')}s` : undefined, start};
}
