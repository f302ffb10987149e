import {useEffect, useRef} from 'react';
import {type DefaultValues, type FieldValues, useForm} from 'react-hook-form';
import type {UnsentOptions} from './unsent';
import {useEntered} from './useUnsent';

type Options<Values> = UnsentOptions & {
  /** Never kept: passwords, and codes from a message. */
  except?: keyof Values;
};

/** `useForm` with the memory of `useUnsent`. */
export function useUnsentForm<Values extends FieldValues>(first: Values, options: Options<Values> = {}) {
  const entries = useEntered(first, options);
  const form = useForm<Values>({defaultValues: entries.value as DefaultValues<Values>});
  const {getValues} = form;
  const never = useRef(options.except && {[options.except]: first[options.except]}).current;
  useEffect(() => {
    entries.read = () => ({...getValues(), ...never});
    // A form that is left still takes a picture that was on its way.
    if (!never) return undefined;
    return () => {
      entries.value = {...getValues(), ...never};
      entries.read = undefined;
    };
  }, [entries, getValues, never]);
  return form;
}
