/*
 * Shows a date as up to five columns and turns each movement of a column into a new date. The
 * parent owns the date: a turn is reported through the callbacks and shows only once the parent
 * passes the new date back. Beside it the component remembers the parts the user asked for, which
 * may differ from the date that was possible.
 */
import {useState} from 'react';
import {formatMessage, type TextId} from '@/services/text';
import {Wheel} from '../Wheel';
import {nearestDate, type Parts, partsOf, rangeOf} from './dateParts';

export type DateMode = 'month' | 'date' | 'datetime';

/** The text behind each number of a column. Hours run from 0 to 23, so the halves of the day have no use. */
export type DateUnits = Partial<Record<'year' | 'month' | 'day' | 'hour' | 'minute' | 'am' | 'pm', string>>;

export type DateWheelProps = {
  /**
   * Has to lie between `minDate` and `maxDate`; otherwise the chosen index of a column can fall
   * outside its options.
   */
  date: Date;
  minDate: Date;
  maxDate: Date;
  mode?: DateMode;
  locale?: DateUnits;
  onDateChange?: (date: Date) => void;
  /** The same in milliseconds. */
  onValueChange?: (date: number) => void;
};

/**
 * In the order of `Parts`, so that an index here is also the level that `rangeOf` expects.
 */
const UNITS = ['year', 'month', 'day', 'hour', 'minute'] as const;
const COLUMNS: Record<DateMode, number> = {month: 2, date: 3, datetime: 5};

const withUnit: Record<(typeof UNITS)[number], TextId> = {
  year: 'kit.datePicker.yearOption',
  month: 'kit.datePicker.monthOption',
  day: 'kit.datePicker.dayOption',
  hour: 'kit.datePicker.hourOption',
  minute: 'kit.datePicker.minuteOption',
};

/** One turning column for each part of a date. */
export function DateWheel(props: DateWheelProps) {
  const {date, minDate, maxDate, mode = 'date', locale, onDateChange, onValueChange} = props;
  // Remembers the 31st while the month column passes a shorter month.
  const [turned, setTurned] = useState<{date: Date; wanted: Parts}>();
  // The remembered parts count only while `date` is still the one the last turn led to. If the
  // parent sets another date, they are dropped and its own parts are taken.
  const wanted = turned && turned.date.getTime() === date.getTime() ? turned.wanted : partsOf(date);
  const shown = partsOf(date);

  const columns = UNITS.slice(0, COLUMNS[mode]).map((unit, level) => {
    // A column's range depends on the columns before it: with a minimum of 10 February 2024, the
    // months of 2024 begin at 2, so option 0 is February.
    const [lowest, highest] = rangeOf(shown, level, minDate, maxDate);
    const numbers = Array.from({length: highest - lowest + 1}, (_, step) => lowest + step);
    return {
      label: formatMessage({id: `kit.datePicker.${unit}`}),
      options: numbers.map(number => {
        // 3 becomes "03", and a unit of one's own is put behind it. Only a missing unit falls back
        // to the translated text; an empty one leaves the bare number.
        const value = String(number).padStart(2, '0');
        const own = locale?.[unit];
        return own === undefined ? formatMessage({id: withUnit[unit], value}) : value + own;
      }),
      chosen: shown[level] - lowest,
    };
  });

  const turn = (level: number, option: number) => {
    const [lowest] = rangeOf(shown, level, minDate, maxDate);
    // Starts from the wanted parts, not the shown ones: from 31 March, one month on wants 31 April
    // and shows the 30th, and the next turn reaches 31 May. Parts without a column in this mode
    // are carried along.
    const next: Parts = [...wanted];
    next[level] = lowest + option;
    const nextDate = nearestDate(next, minDate, maxDate);
    setTurned({date: nextDate, wanted: next});
    onDateChange?.(nextDate);
    onValueChange?.(nextDate.getTime());
  };
  return <Wheel columns={columns} onTurn={turn} />;
}
