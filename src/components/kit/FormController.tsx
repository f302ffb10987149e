import type {ReactNode} from 'react';
import {Field, type FieldProps} from './Form/Field';
import {FormRow, type FormRowProps} from './Input/FormRow';

type Props<Value> = FormRowProps &
  Pick<FieldProps<Value>, 'name' | 'rules' | 'onChange'> & {
    /** What is wrong with the entry, where the page checks it itself. */
    error?: string;
    /** A field of the page's own; with a `name` it may be a function of the form's value. */
    children?: ReactNode | FieldProps<Value>['children'];
  };

/** The row of an `Input` around any other field. What is wrong with the value of its name stands below it. */
export const FormController = <Value,>({name, rules, onChange, error, children, ...row}: Props<Value>) => (
  <Field<Value> name={name} rules={rules} onChange={onChange}>
    {field => (
      <FormRow {...row} error={error ?? field.error}>
        {typeof children === 'function' ? children(field) : children}
      </FormRow>
    )}
  </Field>
);
