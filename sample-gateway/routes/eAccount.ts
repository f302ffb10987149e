import {memberPost, Refusal} from '../route';
import {eAccounts} from '../state/eAccounts';

export const eAccountRoutes = [
  memberPost('/pay/allInPay/getMemberInfo', {}, (_, call) => {
    const {phone} = call.member;
    return eAccounts(call).get(call.member.memberId) ?? {phone, step: 0, isSubmit: 0};
  }),
  memberPost('/pay/allInPay/createMember', {}, (_, call) => {
    const {memberId, phone, userType} = call.member;
    if (eAccounts(call).has(memberId)) throw new Refusal('您已开通过e账户');
    eAccounts(call).set(memberId, {
      bizUserId: `velmora-${memberId}`,
      step: 0,
      isSubmit: 0,
      allInMemberType: userType === 1 ? 2 : 3,
      accountStatus: 1,
      phone,
    });
  }),
];
