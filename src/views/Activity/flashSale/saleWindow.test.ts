import {saleState} from './saleWindow';

const at = (time: string, day = '2027-03-10') => new Date(`${day}T${time}`).getTime();
const HOUR = 3600;

// The dates of the times of opening and closing mean nothing.
const daily = {opens: at('10:00:00', '2027-02-01'), closes: at('12:00:00', '2027-02-01')};
const lastDay = {...daily, ends: at('23:00:00')};

test.each([
  ['before the opening', daily, '09:00:00', 'waiting', HOUR],
  ['from the second of the opening on', daily, '10:00:00', 'open', 2 * HOUR],
  ['at the second of the closing', daily, '12:00:00', 'waiting', 22 * HOUR - 1],
  ['after the closing', daily, '13:00:00', 'waiting', 21 * HOUR - 1],
  ['open on the last day', lastDay, '11:00:00', 'open', HOUR],
  ['closed on the last day', lastDay, '12:00:00', 'over', 0],
  ['after the activity', {...daily, ends: at('10:30:00')}, '11:00:00', 'over', 0],
  ['over midnight', {opens: at('22:00:00'), closes: at('02:00:00')}, '23:00:00', 'waiting', 23 * HOUR - 1],
  [
    'in the last second of a sale that never rests',
    {opens: at('00:00:00'), closes: at('23:59:59')},
    '23:59:59',
    'waiting',
    1,
  ],
])('%s', (_name, sale, now, status, seconds) => expect(saleState(sale, at(now))).toEqual({status, seconds}));
