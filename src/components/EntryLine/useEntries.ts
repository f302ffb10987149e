import {useState} from 'react';

/**
 * What is typed in an account form, and what is wrong with it: told at the field where it can be mended, until that
 * field is edited.
 */
export function useEntries<Entries extends object>(first: Entries) {
  type Field = keyof Entries;
  const [entries, setEntries] = useState(first);
  const [fault, setFault] = useState<{field: Field; text: string}>();

  return {
    entries,
    /** Joins a field to its entry: `<EntryLine {...entry('account')} />`. */
    entry: <Name extends Field>(name: Name) => ({
      value: entries[name],
      onChange(value: Entries[Name]) {
        setEntries(old => ({...old, [name]: value}));
        setFault(old => (old?.field === name ? undefined : old));
      },
      error: fault?.field === name ? fault.text : undefined,
    }),
    blame: (field: Field, text: string) => setFault({field, text}),
    /** The form is being sent anew. */
    forgive: () => setFault(undefined),
  };
}
