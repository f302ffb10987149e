import {useEffect, useState} from 'react';
import {REGISTER_DATA, removeAsyncStorage} from '@/services/storage';

/** What was entered on the later steps, by the name of the entry: there again when the visitor goes back and comes again. */
export const entered = new Map<string, unknown>();

/** A choice among what was entered. */
export function useEntered<Value>(name: string) {
  const [value, setValue] = useState(entered.get(name) as Value | undefined);
  const enter = (next: Value) => {
    entered.set(name, next);
    setValue(next);
  };
  return [value, enter] as const;
}

/** Registrations begin and end with the first step: nothing that was entered outlives it. */
export function useForgetEntered() {
  useEffect(() => {
    const forget = () => {
      entered.clear();
      removeAsyncStorage(REGISTER_DATA);
    };
    forget();
    return forget;
  }, []);
}
