/*
 * Exports the picker with its form field attached, and the field separately.
 */
import {DatePicker as Picker} from './DatePicker';
import {FormDatePicker} from './FormDatePicker';

export type {DatePickerProps} from './DatePicker';

export const DatePicker = Object.assign(Picker, {FormDatePicker});
export {FormDatePicker};
