import {dateFormat, type Moment} from '@/services/dates';
import {formatMessage} from '@/services/text';

/** "2024年5月". */
export const monthName = (time: Moment) =>
  formatMessage({id: 'pay.yearMonth', year: dateFormat(time, 'YYYY'), month: dateFormat(time, 'M')});
