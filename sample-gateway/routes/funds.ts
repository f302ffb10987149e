import {type Fields, type MemberCall, memberGet, memberPost, page, Refusal} from '../route';
import {bankAccounts} from '../state/bankAccounts';
import {sendCode, useCode as spendCode} from '../state/codes';
import {changeBalance, eAccountDetail, eAccountOf, isOpen} from '../state/eAccounts';
import {
  accountBy,
  accountWith,
  checkAmount,
  fundsOf,
  type HeldAccount,
  platformAccount,
  recharge,
  toCents,
  withdraw,
} from '../state/funds';
import {confirmTrade, openTrade, PAY_PAGE, tradeOf, wechatPayment} from '../state/trades';

const PAGE = {current: 'id', pageSize: 'id'} as const satisfies Fields;

const record = ({records: _, parentMemberId: __, ...account}: HeldAccount) => account;

function usableEAccount(call: MemberCall) {
  const account = eAccountOf(call);
  if (!isOpen(account)) throw new Refusal('e账户尚未开通');
  return account;
}

export const fundsRoutes = [
  memberGet('/pay/mobile/assetAccount/getAssetAccountList', PAGE, (paging, call) =>
    page(fundsOf(call).accounts.map(record), paging),
  ),
  memberGet('/pay/mobile/assetAccount/getPlatFormAssetAccount', {}, (_, call) =>
    record(platformAccount(call)),
  ),
  memberGet(
    '/pay/mobile/assetAccount/getUserAssetAccount',
    {parentMemberId: 'id', parentMemberRoleId: 'id?'},
    ({parentMemberId}, call) => record(accountWith(parentMemberId, call)),
  ),
  memberPost(
    '/pay/mobile/assetAccount/getAccountTradeRecord',
    {...PAGE, memberAssetAccountId: 'id', startTime: 'number', endTime: 'number', operationList: 'ids'},
    ({memberAssetAccountId, startTime, endTime, operationList, ...paging}, call) =>
      page(
        accountBy(memberAssetAccountId, call).records.filter(
          ({tradeTime, operation}) =>
            Number(tradeTime) >= startTime &&
            Number(tradeTime) <= endTime &&
            operationList.includes(operation),
        ),
        paging,
      ),
  ),
  memberPost(
    '/pay/mobile/assetAccount/recharge',
    {memberAssetAccountId: 'id', money: 'number', type: 'number'},
    ({memberAssetAccountId, money}, call) => {
      const amount = checkAmount(money);
      const takeEffect = recharge(accountBy(memberAssetAccountId, call), amount, call);
      return {tradeRecordId: 1, ...wechatPayment(openTrade(amount, takeEffect, call))};
    },
  ),
  memberPost(
    '/pay/mobile/assetAccount/cashOut',
    {
      memberAssetAccountId: 'id',
      money: 'any',
      bankAccountName: 'text',
      bankAccount: 'text',
      bankName: 'text',
    },
    ({memberAssetAccountId, money}, call) => {
      withdraw(accountBy(memberAssetAccountId, call), checkAmount(money), call);
      return '提现申请已提交，请等待审核';
    },
  ),
  memberGet('/settle/accounts/getMemberAccountConfig', {memberId: 'id', roleId: 'id'}, ({memberId}, call) =>
    bankAccounts(call).get(memberId),
  ),
  memberPost(
    '/settle/accounts/mobile/corporate/account/update',
    {id: 'id?', name: 'text', bankAccount: 'text', bankDeposit: 'text'},
    ({id, ...account}, call) => {
      if (!/^[\d ]{8,30}$/.test(account.bankAccount)) throw new Refusal('银行账号格式不正确');
      const {memberId} = call.member;
      bankAccounts(call).set(memberId, {id: id ?? memberId, ...account});
    },
  ),

  memberGet('/pay/mobile/eAccount/allInPay/getAccountDetail', {}, (_, call) =>
    eAccountDetail(eAccountOf(call), call),
  ),
  memberGet(
    '/pay/mobile/eAccount/allInPay/getEAccountTradeRecord',
    {...PAGE, startTime: 'text', endTime: 'text'},
    ({startTime, endTime, ...paging}, call) =>
      page(
        eAccountOf(call).records.filter(({changeTime}) => changeTime >= startTime && changeTime <= endTime),
        paging,
      ),
  ),
  memberGet('/pay/mobile/eAccount/allInPay/getRechargeType', {}, () =>
    ['QUICKPAY_VSP', 'SCAN_ALIPAY', 'WECHATPAY_MINIPROGRAM_ORG'].map(key => ({key})),
  ),
  memberPost(
    '/pay/mobile/eAccount/allInPay/recharge',
    {money: 'number', type: 'text'},
    ({money, type}, call) => {
      const amount = checkAmount(money);
      const account = usableEAccount(call);
      const isQuick = type === 'QUICKPAY_VSP';
      const tradeCode = openTrade(
        amount,
        () =>
          changeBalance(account, {tradeType: '充值', type: isQuick ? '快捷支付' : '支付宝', change: amount}),
        call,
      );
      if (!isQuick) return {tradeCode, param: `${PAY_PAGE}?tradeNo=${tradeCode}`};
      sendCode(account.info.phone ?? '', call);
      return {tradeCode};
    },
  ),
  memberGet('/pay/mobile/eAccount/allInPay/reSendPayCode', {tradeCode: 'text'}, ({tradeCode}, call) => {
    tradeOf(tradeCode, call);
    sendCode(eAccountOf(call).info.phone ?? '', call);
  }),
  memberPost(
    '/pay/mobile/eAccount/allInPay/confirmPay',
    {tradeCode: 'text', verificationCode: 'text'},
    ({tradeCode, verificationCode}, call) => {
      tradeOf(tradeCode, call);
      try {
        spendCode(eAccountOf(call).info.phone ?? '', verificationCode, call);
      } catch (error) {
        if (error instanceof Refusal) return {payStatus: 'unpay', payFailMessage: error.message};
        throw error;
      }
      confirmTrade(tradeCode, call);
      return {payStatus: 'success'};
    },
  ),
  memberPost('/pay/mobile/eAccount/allInPay/cashOut', {money: 'any', bankCardNo: 'text'}, ({money}, call) => {
    const amount = checkAmount(money);
    const account = usableEAccount(call);
    if (toCents(account.balance - account.locked) < amount) throw new Refusal('可用余额不足');
    changeBalance(account, {tradeType: '提现', type: '提现到银行卡', change: -amount});
  }),
];
