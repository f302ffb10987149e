/*
 * Combines a read-only input with a date picker and binds both to one value through `Field`, be it
 * held by a form or by the page. A tap on the row opens the picker; only its confirm button writes
 * the value and then closes it. Turns stay inside the picker until then, so cancelling leaves the
 * field as it was.
 */
import {useState} from 'react';
import {formatMessage} from '@/services/text';
import {Field} from '../Form/Field';
import type {Rules} from '../Form/rules';
import {Icons} from '../Icons';
import {Input, type InputProps} from '../Input';
import {theme} from '../theme';
import {dateFormat} from '../values';
import {DatePicker, type DatePickerProps, readDate} from './DatePicker';

export type FormDatePickerProps = Omit<InputProps, 'value' | 'rules' | 'onChange' | 'onChangeText'> &
  Pick<DatePickerProps, 'mode' | 'minDate'> & {
    rules?: Rules<number>;
    /** Milliseconds. */
    value?: number;
    onChange?: (date: number) => void;
    /** Has no effect. */
    format?: string;
  };

/** A row of a form that shows a day and opens the picker when tapped. */
export function FormDatePicker(props: FormDatePickerProps) {
  const {
    name,
    rules,
    value: ownValue,
    onChange: report,
    itemProps,
    mode,
    minDate,
    format: _,
    ...rest
  } = props;
  const pattern = mode === 'datetime' ? 'yyyy-MM-dd hh:mm' : undefined;
  const [isOpen, setIsOpen] = useState(false);
  // Each opening starts from the field's date, not from a turn that was not confirmed.
  const [openings, setOpenings] = useState(0);
  // Serves for opening and closing alike, but counts only openings. The count is the picker's
  // `key`: a new one makes a fresh picker, which reads `value` again, while an unchanged one on
  // closing keeps the same picker mounted.
  const toggle = () => {
    if (!isOpen) setOpenings(openings + 1);
    setIsOpen(!isOpen);
  };
  // What follows `{...rest}` on the input can't be overridden by the caller: the tap that opens
  // the picker, the lock against typing and the formatted text. A value that is no date shows as
  // empty.
  return (
    <Field<number> name={name} rules={rules} value={ownValue} onChange={report}>
      {({value, onChange, error}) => (
        <>
          <Input
            placeholder={formatMessage({id: 'kit.datePicker.placeholder'})}
            suffix={<Icons name="right" size={12} color={theme.colors.font4} />}
            error={rest.hideErrorMessage ? undefined : error}
            {...rest}
            itemProps={{...itemProps, onPress: toggle}}
            disabled
            value={readDate(value) ? dateFormat(value ?? undefined, pattern) : ''}
          />
          <DatePicker
            key={openings}
            visible={isOpen}
            toggle={toggle}
            value={value}
            mode={mode}
            minDate={minDate}
            onConfirm={date => {
              // The picker doesn't close itself on confirming, so the field does it here.
              onChange(date);
              setIsOpen(false);
            }}
          />
        </>
      )}
    </Field>
  );
}
