import {PublicApi} from '@/api';
import {MEMBER_FORMS} from './memberForms';

const done = {code: 1000, message: '', data: {}};
const spy = (name: 'postMemberMobileInfoApply' | 'postMemberMobileInfoDepositDetailUpdate') =>
  jest.spyOn(PublicApi, name).mockResolvedValue(done);
const update = jest.spyOn(PublicApi, 'postMemberMobileInfoDetailUpdate').mockResolvedValue(done);

test('the data of one membership goes out as texts, an area as the record that it is', async () => {
  const area = {provinceCode: '330000'};
  const form = MEMBER_FORMS.MemberInfoEdit({memberId: '7', validateId: '8'});
  await form.send({kinds: [1, 3], people: 12, note: undefined, area});
  const detail = {kinds: '1,3', people: '12', note: '', area};
  expect(update).toHaveBeenCalledWith({memberId: 7, validateId: 8, detail});
});

test.each([
  [0, 'postMemberMobileInfoApply'],
  [3, 'postMemberMobileInfoDepositDetailUpdate'],
] as const)('an application in state %d is sent by %s', async (status, name) => {
  const sent = spy(name);
  const upper = {upperMemberId: 1, upperRoleId: 2, status};
  await MEMBER_FORMS.NewMemberInfoEditShop(upper).send({a: '1'});
  expect(sent).toHaveBeenCalledWith({...upper, depositDetails: {a: '1'}});
});
