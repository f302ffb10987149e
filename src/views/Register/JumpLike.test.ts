import {PublicApi} from '@/api';
import type {MemberType} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {REGISTER_DATA, setAsyncStorage} from '@/services/storage';
import {BUSINESS_TYPES, IDS, JumpLike, ROLE_LIST} from './JumpLike';

const reply = <Data>(data: Data, code = 1000) => ({code, message: '', data});
const type = (memberType: number, ...roles: number[]): MemberType => ({
  memberType,
  memberTypeName: '',
  memberRoleVOList: roles.map(memberRoleId => ({memberRoleId, memberRoleName: ''})),
});
const entered = {phone: '13700137000', smsCode: '123456', password: 'x', email: '', countryCode: '+86'};

const types = jest.spyOn(PublicApi, 'getMemberMobileRegisterType');
const send = jest.spyOn(PublicApi, 'postMemberMobileRegister');
const tell = jest.spyOn(Toast, 'show').mockReturnValue(0);
/** Only role 9 asks for more. */
jest
  .spyOn(PublicApi, 'getMemberMobileRegisterDetail')
  .mockImplementation(async ({roleId}) => reply(roleId === 9 ? [{groupName: '企业信息'}] : []));

beforeEach(async () => {
  types.mockResolvedValue(reply([type(1, 8, 9), type(2, 8)]));
  send.mockReset().mockResolvedValue(reply({}));
  await setAsyncStorage(REGISTER_DATA, entered);
});

test.each([
  ['one type with one role', [type(1, 8)], 'Complete'],
  ['one type whose role has a form', [type(1, 9)], 'Store'],
  ['one type with several roles', [type(1, 8, 9)], 'Business'],
  ['several types', [type(1, 8), type(2, 8)], 'Identity'],
])('from the first step, %s', async (_, offered, next) => {
  types.mockResolvedValue(reply(offered));
  expect(await JumpLike(1)).toBe(next);
});

test.each([
  [2, BUSINESS_TYPES, type(1, 8, 9), 'Business'],
  [2, BUSINESS_TYPES, type(2, 9), 'Store'],
  [3, IDS, {memberType: 1, memberRoleId: 9}, 'Store'],
  [3, IDS, {memberType: 1, memberRoleId: 8}, 'Complete'],
] as const)('from step %d with %s %j', async (step, key, chosen, next) => {
  await setAsyncStorage(ROLE_LIST, 'of an earlier visitor');
  await setAsyncStorage(key, chosen);
  expect(await JumpLike(step)).toBe(next);
});

test('a role without a form is registered with what was entered; a refusal leads nowhere', async () => {
  await setAsyncStorage(IDS, {memberType: 1, memberRoleId: 8});
  send.mockResolvedValue(reply({}, 1001));
  expect(await JumpLike(3)).toBe('');
  expect(tell).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledWith({
    ...entered,
    memberType: 1,
    memberRoleId: 8,
    registerSource: 3,
    detail: {},
  });
});
