import {Sheet} from './Sheet';
import {Shortcut} from './Shortcut';
import {Status} from './Status';

export {DateGroup} from './DateGroup';
export {
  calculateTime,
  type DateOption,
  type DateRange,
  getDays,
  isLeapYear,
  subtractDate,
} from './dates';
export {FilterGroup} from './FilterGroup';
export type {ShortcutEntry} from './Shortcut';
export type {StatusEntry} from './Status';

/** The sheet under a list's header, and its two ready-made fillings. */
export const FilterModal = Object.assign(Sheet, {Status, Shortcut});
