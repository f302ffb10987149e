import {useMemo, useState} from 'react';

/**
 * What to ask the gateway: the newest question for which all is known that it follows from. It stays the same object
 * until something in it changes, so that `useLoaded` asks nothing twice.
 */
export function useGatewayQuestion<Question extends object>(question: Question, isKnown: boolean) {
  const text = JSON.stringify(question);
  const [last, setLast] = useState<string>();
  if (isKnown && last !== text) setLast(text);
  const asked = isKnown ? text : last;
  return useMemo(() => (asked === undefined ? undefined : (JSON.parse(asked) as Question)), [asked]);
}
