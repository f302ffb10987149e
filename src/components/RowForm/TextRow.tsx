import type {FieldValues} from 'react-hook-form';
import {Field, Input} from '@/components/kit';
import {cleanEntry} from './cleanEntry';
import {frame, styles} from './frame';
import type {TextRowOf} from './rows';

const INPUT_MODES = {
  text: 'text',
  phone: 'tel',
  number: 'numeric',
  money: 'decimal',
  quantity: 'decimal',
} as const;

/** A row to type in. */
export function TextRow({row, isLast}: {row: TextRowOf<FieldValues>; isLast: boolean}) {
  const {kind = 'text', label, name, rules, onChange, maxLength, ...input} = row;
  return (
    <Field<string> name={name} rules={rules} onChange={onChange}>
      {field => (
        <Input
          {...frame(label, isLast)}
          {...input}
          {...(input.multiline && {labelStyle: styles.topLabel})}
          // Blanks within a pasted number don't count towards its length.
          maxLength={kind === 'text' ? maxLength : undefined}
          inputMode={INPUT_MODES[kind]}
          value={field.value ?? ''}
          onChange={text => field.onChange(cleanEntry(kind, text).slice(0, maxLength))}
          error={field.error}
          style={styles.field}
        />
      )}
    </Field>
  );
}
