import type {LeadingActivity} from '@/services/order/lines';
import {tipOf} from './activityTips';
import {ladderSteps} from './ladderSteps';

const activity = (activityType: number, more: object = {}) =>
  ({activityId: 1, activityType, belongType: 2, preferentialTag: '惠', ...more}) as LeadingActivity;
const gifts = [{limit: 2, items: [{desc: '毛巾', num: 1}]}];

test.each([
  [
    'pieces for money',
    activity(4, {concreteType: 1, ladders: [{2: 5}, {5: 20}]}),
    '满2件，总价减免5元;满5件，总价减免20元;',
  ],
  ['money for money', activity(5, {concreteType: 3, ladders: [{100: 10}]}), '满100元，总价减免10元;'],
  ['a share', activity(7, {ladders: [{3: 85}]}), '满3件，总价打8.5折;'],
  [
    'its own words',
    activity(4, {preferentialTagDescs: [{desc: '满2减5'}, {desc: '满5减20'}]}),
    '满2减5; 满5减20',
  ],
  ['an unknown reduction', activity(4, {concreteType: 9}), '这种活动还没有做显示'],
  ['gifts by pieces', activity(6, {concreteType: 9, preferentialTagDescs: gifts}), '满2件毛巾X1;'],
  ['gifts by money', activity(6, {concreteType: 5, preferentialTagDescs: gifts}), '满2元毛巾X1;'],
  ['goods to exchange', activity(13, {preferentialTagDescs: gifts}), '毛巾;'],
  ['a flash sale that is over', activity(12, {preferentialTagDescs: ['明日再来', '二']}), '明日再来'],
])('%s', (_, given, text) => expect(tipOf(given)?.texts).toEqual([text]));

test.each([
  ['no activity', {}],
  ['a flash sale of the platform', activity(12, {belongType: 1})],
  ['a group purchase', activity(9)],
])('a line says nothing of %s', (_, given) => expect(tipOf(given)).toBeNull());

test('prices by quantity go from the smallest on; members pay their share of each', () => {
  const unitPrice = {'50-99': 6, '1-9': 10, '10-49': 8};
  const steps = ladderSteps({unitPrice, unitName: '件', isMemberPrice: true, parameter: 0.9});
  expect(steps.map(({minimum}) => minimum)).toEqual(['(1 件起批)', '(10-49 件起)', '(≥50 件)']);
  expect(steps.map(({memberPrice}) => memberPrice)).toEqual([9, 7.2, 5.4]);
  expect(ladderSteps({unitPrice: {'0-0': 10}})).toEqual([]);
});
