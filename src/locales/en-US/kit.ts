import type {kit as model} from '../zh-CN/kit';

export const kit: Record<keyof typeof model, string> = {
  'kit.cancel': 'Cancel',
  'kit.confirm': 'OK',
  'kit.close': 'Close',
  'kit.datePicker.title': 'Select date',
  'kit.datePicker.placeholder': 'Please select a date',
  'kit.datePicker.year': 'Year',
  'kit.datePicker.month': 'Month',
  'kit.datePicker.day': 'Day',
  'kit.datePicker.hour': 'Hour',
  'kit.datePicker.minute': 'Minute',
  'kit.datePicker.yearOption': '{{value}}',
  'kit.datePicker.monthOption': '{{value}}',
  'kit.datePicker.dayOption': '{{value}}',
  'kit.datePicker.hourOption': '{{value}}',
  'kit.datePicker.minuteOption': '{{value}}',
  'kit.password.show': 'Show password',
  'kit.password.hide': 'Hide password',
  'kit.rating.stars': '{{count}} {{star|stars}}',
};
