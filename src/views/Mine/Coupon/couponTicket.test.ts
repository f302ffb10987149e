import type {MemberCoupon} from '@/api/types/marketing';
import {couponTicket} from './couponTicket';

const HOUR = 3_600_000;
const NOW = new Date(2026, 2, 2, 12).getTime();

test.each([
  ['unused, received today, ending tomorrow morning', 1, -23, 20, {newGet: true, willOver: true}],
  ['unused, received earlier, with time left', 1, -25, 25, {newGet: false, willOver: false}],
  ['unused and over', 1, -48, -1, {newGet: false, willOver: false}],
  ['used before its end', 2, -48, 20, {newGet: false, willOver: false}],
  ['expired', 3, -48, -1, {newGet: false, willOver: false}],
])('a coupon that is %s', (_, status, received, ends, marks) => {
  const coupon = {
    code: 'A1',
    creatTime: NOW + received * HOUR,
    effectiveTimeEnd: NOW + ends * HOUR,
    validTimeEnd: NOW,
  } as MemberCoupon;
  expect(couponTicket(coupon, status, NOW)).toMatchObject({
    ...marks,
    status,
    effectiveTimeEnd: '2026-03-02 12:00',
  });
});
