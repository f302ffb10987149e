import type {PayWayOption, PayWayOptionValue} from '@/components/Payment/payWays';
import {choiceOf, offeredWays} from './due';

const way = (value: PayWayOptionValue, disable = false) => ({value, disable}) as PayWayOption;
const WAYS = {
  online: [way('1-1'), way('1-2'), way('1-4', true)],
  other: [way('2-5'), way('4-7')],
};
const usable = (plan?: number) => {
  const {online, other} = offeredWays(WAYS, plan);
  return [...online, ...other].filter(({disable}) => !disable).map(({value}) => value);
};

test('only ways that the workbench can pay by are open, cash on delivery only where it is planned', () => {
  expect(usable(100)).toEqual(['1-2', '2-5']);
  expect(usable(4)).toEqual(['1-2', '2-5', '4-7']);
});

test.each([
  ['as texts', {payType: '2', payTypeId: '5'}, '2-5'],
  ['without a road', {payType: 1, payTypeId: 1}, undefined],
  ['without enough money', {payType: 1, payTypeId: 4}, undefined],
  ['though it is not offered', {payType: 4, payTypeId: 7}, undefined],
  ['not at all', {}, undefined],
])('a way that was planned %s is marked as %3$p', (_, due, value) =>
  expect(choiceOf(due, offeredWays(WAYS, 100))).toBe(value),
);
