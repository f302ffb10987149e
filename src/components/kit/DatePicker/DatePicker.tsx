import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {SheetHead} from '@/components/SheetHead';
import {toDate} from '@/services/moments';
import {formatMessage} from '@/services/text';
import {Sheets} from '../Sheets';
import {DateWheel, type DateWheelProps} from './DateWheel';
import {within} from './dateParts';

type DateInput = number | string | Date | null;

export type DatePickerProps = Partial<Omit<DateWheelProps, 'minDate' | 'maxDate'>> & {
  visible?: boolean;
  toggle?: () => void;
  /** The cancel button; without it the button closes like a tap beside the sheet. */
  onCacel?: () => void;
  /** The confirm button, with the chosen moment in milliseconds. The page closes the sheet. */
  onConfirm?: (date: number) => void;
  /** The moment to start from, read when the picker is made. */
  value?: DateInput;
  /** Starts the picker when there is no `value`. */
  defaultDate?: DateInput;
  minDate?: DateInput;
  maxDate?: DateInput;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
};

/** The moment that the text or number means, if it means one. */
export function readDate(value: DateInput | undefined): Date | undefined {
  if (value === undefined || value === null || value === '') return undefined;
  const date = toDate(value);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** A bottom sheet with a date wheel, a cancel and a confirm button. */
export function DatePicker(props: DatePickerProps) {
  const {
    visible,
    toggle,
    onCacel,
    onConfirm,
    value,
    defaultDate,
    minDate,
    maxDate,
    style: _,
    ...wheel
  } = props;
  const min = readDate(minDate) ?? new Date(2000, 1, 1);
  const latest = readDate(maxDate) ?? new Date(Math.max(2030, new Date().getFullYear() + 2), 1, 1);
  const max = new Date(Math.max(min.getTime(), latest.getTime()));
  const [date, setDate] = useState(() => readDate(value) ?? readDate(defaultDate) ?? new Date());
  const chosen = within(date, min, max);
  return (
    <Sheets
      visible={visible}
      toggle={toggle}
      onRequestClose={toggle ?? onCacel}
      head={
        <SheetHead
          title={formatMessage({id: 'kit.datePicker.title'})}
          onCancel={onCacel ?? toggle}
          onConfirm={onConfirm ? () => onConfirm(chosen.getTime()) : toggle}
        />
      }
    >
      <DateWheel date={chosen} minDate={min} maxDate={max} onDateChange={setDate} {...wheel} />
    </Sheets>
  );
}
