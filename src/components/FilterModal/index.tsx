import {Groups} from './Groups';
import {Sheet} from './Sheet';
import {Shortcut} from './Shortcut';
import {Status} from './Status';

export {DateGroup} from './DateGroup';
export {
  calculateTime,
  type DateOption,
  type DateRange,
  dateOption,
  getDays,
  isLeapYear,
  type Period,
  periodOptions,
  subtractDate,
} from './dates';
export {FilterGroup, type FilterValue} from './FilterGroup';
export type {Choice, OptionGroup} from './Groups';
export type {ShortcutEntry} from './Shortcut';
export type {StatusEntry} from './Status';

/** The sheet under a list's header, and its ready-made fillings. */
export const FilterModal = Object.assign(Sheet, {Groups, Status, Shortcut});
