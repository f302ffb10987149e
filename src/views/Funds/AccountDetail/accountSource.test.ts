import {PublicApi} from '@/api';
import type {AssetAccount} from '@/api/types/account';
import {askAccount} from './accountSource';

const answer = {code: 1000, message: '', data: {}} as never;
const platform = jest
  .spyOn(PublicApi, 'getPayMobileAssetAccountGetPlatFormAssetAccount')
  .mockResolvedValue(answer);
const member = jest.spyOn(PublicApi, 'getPayMobileAssetAccountGetUserAssetAccount').mockResolvedValue(answer);
const eAccount = jest
  .spyOn(PublicApi, 'getPayMobileEAccountAllInPayGetAccountDetail')
  .mockResolvedValue(answer);

const businessMall = {shopAndSite: {self: 0}, currentSelfMallInfo: null} as never;
const selfMall = {shopAndSite: {self: 1}, currentSelfMallInfo: {memberId: 8, memberRoleId: 9}} as never;
const UPPER = {upperMemberId: 5, upperRoleId: 6};

test.each([
  ['the platform’s, in a mall of many shops', {}, businessMall, platform, {}],
  [
    'the platform’s, with half an upper member',
    {upperMemberId: 5},
    businessMall,
    platform,
    {parentMemberId: 5},
  ],
  [
    'the one in a self-operated mall',
    {upperMemberId: '', upperRoleId: ''},
    selfMall,
    member,
    {parentMemberId: 8, parentMemberRoleId: 9},
  ],
  [
    'the one in a self-operated mall whose merchant has no role',
    {},
    {shopAndSite: {self: 1}, currentSelfMallInfo: {memberId: 8}} as never,
    member,
    {parentMemberId: 8},
  ],
  [
    'the platform’s, in a channel that is called self-operated and has no merchant',
    {},
    {shopAndSite: {self: 1}, currentSelfMallInfo: null} as never,
    platform,
    {},
  ],
  ['the one with an upper member', UPPER, selfMall, member, {parentMemberId: 5, parentMemberRoleId: 6}],
  ['the e-account', {bizUserId: 'a', ...UPPER}, selfMall, eAccount, undefined],
] as const)('the account shown is %s', async (_, params, malls, call, query) => {
  jest.clearAllMocks();
  await askAccount(params as never, malls);
  expect(call.mock.calls[0][0]).toEqual(query);
});

test('the account that was tapped is read anew, wherever it stands in the list', async () => {
  const rows = [1, 2].map(id => ({id, accountBalance: id * 10}) as AssetAccount);
  jest
    .spyOn(PublicApi, 'getPayMobileAssetAccountGetAssetAccountList')
    .mockResolvedValue({code: 1000, message: '', data: {data: rows, totalCount: 2}});
  const {data} = await askAccount({account: {...rows[1], accountBalance: 0}}, selfMall);
  expect(data).toEqual(rows[1]);
});
