import {useMemo, useState} from 'react';

/**
 * What to ask the gateway, once all that it follows from is known. It stays the same object until something in it
 * changes, so that `useLoaded` asks nothing twice.
 */
export function useQuestion<Question extends object>(question: Question, isKnown: boolean) {
  const text = JSON.stringify(question);
  const [asked, setAsked] = useState<string>();
  if (isKnown && asked !== text) setAsked(text);
  return useMemo(() => (asked === undefined ? undefined : (JSON.parse(asked) as Question)), [asked]);
}
