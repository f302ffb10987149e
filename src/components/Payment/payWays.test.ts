/** @jest-environment node */
import {type Accounts, payWayOptions} from './payWays';

const reply = (data: unknown, code = 1000, message = '') => ({code, message, data}) as never;
const rich: Accounts = {
  balance: reply(100),
  credit: reply({isUsable: true, canUseQuota: 1234.5}),
  transfer: {},
};

test.each<[string, [payType: number, wayId: number], Partial<Accounts>, number | undefined, object]>([
  ['balance', [1, 4], {}, 1, {disable: false, extra: '可用￥100.00'}],
  [
    'too small a balance',
    [1, 4],
    {balance: reply(50)},
    1,
    {disable: true, extra: '可用￥50.00', helper: '余额不足'},
  ],
  [
    'an unknown balance',
    [1, 4],
    {balance: reply(null, 1001, '账户冻结')},
    1,
    {disable: true, helper: '账户冻结'},
  ],
  ['credit', [3, 6], {}, 1, {disable: false, extra: '可用￥1,234.50'}],
  ['no credit', [3, 6], {credit: reply(null, 1001)}, 1, {disable: true, helper: '未开通'}],
  ['frozen credit', [3, 6], {credit: reply({isUsable: false})}, 1, {disable: true, helper: '授信不可用'}],
  [
    'little credit',
    [3, 6],
    {credit: reply({isUsable: true, canUseQuota: 30})},
    1,
    {disable: true, helper: '授信额度不足'},
  ],
  ['a transfer to nowhere', [2, 5], {transfer: null}, 1, {disable: true, helper: ''}],
  ['cash on delivery', [4, 7], {}, 4, {disable: false}],
  ['cash without delivery', [4, 7], {}, 2, {disable: true}],
])('%s', (_, [payType, wayId], accounts, deliveryType, option) => {
  const ways = payWayOptions(
    [{payType, wayId, way: '方式'}],
    {...rich, ...accounts},
    {totalPrice: 80, deliveryType},
  );
  expect(ways[payType === 1 ? 'online' : 'other']).toMatchObject([{value: `${payType}-${wayId}`, ...option}]);
});
