import {dateFormat} from '@/services/dates';
import type {Moment} from '@/services/moments';
import {formatMessage} from '@/services/text';

/** "2024年5月". */
export const monthName = (time: Moment) =>
  formatMessage({id: 'pay.yearMonth', year: dateFormat(time, 'YYYY'), month: dateFormat(time, 'M')});
