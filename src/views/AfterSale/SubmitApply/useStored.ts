import {NavigationRouteContext} from '@react-navigation/native';
import {useContext, useState} from 'react';
import {beginEntries, type Entries} from '@/services/unsent';

type Held<Answer, Value> = {of?: Answer; entries?: Entries<Value>; value?: Value};

/**
 * What an answer holds, until the buyer changes it. Changes that he hasn't saved are there again when he comes back, as
 * long as the answer is the same.
 */
export function useStored<Answer, Value>(
  name: string,
  answer: Answer | undefined,
  read: (answer: Answer) => Value,
) {
  const page = useContext(NavigationRouteContext);
  const [held, setHeld] = useState<Held<Answer, Value>>({});
  if (answer && held.of !== answer) {
    const entries = beginEntries(page, read(answer), {name, basis: answer});
    setHeld({of: answer, entries, value: entries.value});
  }
  const {entries, value} = held;
  if (entries) entries.value = value as Value;
  return [value, (next: Value) => setHeld(old => ({...old, value: next}))] as const;
}
