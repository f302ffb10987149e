import {type ReactNode, useContext} from 'react';
import {useController} from 'react-hook-form';
import {FormContext} from './context';
import {faultOf, type Rules} from './rules';

type Binding<Value> = {
  /** Null for a form value that is not there; undefined when nobody holds the value. */
  value: Value | null | undefined;
  onChange: (value: Value) => void;
};

export type FieldProps<Value> = {
  /** The form value that the field shows and changes. Without it, or outside a form, the page holds the value. */
  name?: string;
  /** What the form checks before it is sent, and then with each change. */
  rules?: Rules<Value>;
  value?: Value;
  /** Also told of a change that the form keeps. */
  onChange?: (value: Value) => void;
  children: (field: Binding<Value> & {error?: string}) => ReactNode;
};

/** Joins any control to the form around it: `<Field name="pictures">{({value, onChange}) => …}</Field>`. */
export function Field<Value>(props: FieldProps<Value>) {
  const {name, value, onChange, children} = props;
  const isBound = useContext(FormContext) !== undefined && name !== undefined;
  if (isBound) return <BoundField {...props} name={name} />;
  return children({value, onChange: next => onChange?.(next)});
}

function BoundField<Value>({name, rules, onChange, children}: FieldProps<Value> & {name: string}) {
  const {control} = useContext(FormContext)!;
  const {field, fieldState} = useController({
    control,
    name,
    rules: rules && {validate: (value, values) => faultOf(rules, value, values)},
  });
  return children({
    value: field.value ?? null,
    onChange: next => {
      field.onChange(next);
      onChange?.(next);
    },
    error: fieldState.error?.message,
  });
}
