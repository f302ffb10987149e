import type {EAccount, EAccountMemberInfo, EAccountTradeRecord} from '../../src/api/types/account';
import type {Member} from '../data/members';
import {type In, kept, type MemberCall, Refusal} from '../route';
import {toCents} from './funds';
import {accounts, companyOf} from './members';

/** What the payment provider knows of a member, and his money there. */
type HeldEAccount = {
  info: EAccountMemberInfo;
  balance: number;
  locked: number;
  records: EAccountTradeRecord[];
};

export const DONE = 4;
/** Where the agreement with the payment provider is read and signed. */
export const AGREEMENT_PAGE = '/pages/agreement';
/** Who has an e-account from the start. */
const FIRST_OWNER = 3003;
const DAY = 86_400_000;

const eAccounts = kept(() => new Map<number, HeldEAccount>());

const open = ({memberId, phone, userType}: Member): HeldEAccount => ({
  info: {
    bizUserId: `velmora-${memberId}`,
    step: 0,
    isSubmit: 0,
    allInMemberType: userType === 1 ? 2 : 3,
    accountStatus: 1,
    phone,
  },
  balance: 0,
  locked: 0,
  records: [],
});

const CHANGES: [daysAgo: number, tradeType: string, type: string, change: number][] = [
  [120, '充值', '网银入账', 5000],
  [75, '转账', '订单支付', -1280.5],
  [40, '提现', '提现到对公账户', -600],
  [34, '退款', '订单退款', 96.4],
  ...Array.from({length: 18}, (_, index): [number, string, string, number] => [
    (18 - index) / 24,
    ['充值', '转账', '提现', '退款'][index % 4],
    ['网银入账', '订单支付', '提现到对公账户', '订单退款'][index % 4],
    [800, -120.5, -60, 35.25][index % 4],
  ]),
];

/** An e-account that has been used for a while. */
function firstEAccount(place: In): HeldEAccount {
  const member = accounts(place).find(({memberId}) => memberId === FIRST_OWNER)!;
  const {name, unifiedCreditCode, legalPersonName, legalPersonIdentityCard} = companyOf(member);
  const account = open(member);
  Object.assign(account.info, {
    ...{step: DONE, companyName: name, uniCredit: unifiedCreditCode, cardType: 1},
    ...{name: legalPersonName, cardNo: legalPersonIdentityCard, contractNo: 'TL20260108003'},
    ...{accountNo: '6222021001183003668', bankName: '中国工商银行', bankNo: '102305000012'},
    branchName: '中国工商银行苏州分行营业部',
    picUrl: [8, 9, 1].map(picType => ({picType, picture: `/pictures/screen/guide${(picType % 3) + 1}.svg`})),
  });
  for (const [daysAgo, tradeType, type, change] of CHANGES) {
    changeBalance(account, {tradeType, type, change, time: Date.now() - daysAgo * DAY});
  }
  account.locked = 300;
  return account;
}

/** The member's e-account, if the payment provider knows him. */
export function findEAccount(call: MemberCall): HeldEAccount | undefined {
  const {memberId} = call.member;
  if (memberId === FIRST_OWNER && !eAccounts(call).has(memberId))
    eAccounts(call).set(memberId, firstEAccount(call));
  return eAccounts(call).get(memberId);
}

export function createEAccount(call: MemberCall) {
  if (findEAccount(call)) throw new Refusal('您已开通过e账户');
  eAccounts(call).set(call.member.memberId, open(call.member));
}

export function eAccountOf(call: MemberCall): HeldEAccount {
  const account = findEAccount(call);
  if (!account) throw new Refusal('您还没有开通e账户');
  return account;
}

function signer(bizUserId: string, place: In) {
  const account = [...eAccounts(place).values()].find(({info}) => info.bizUserId === bizUserId);
  if (!account) throw new Refusal('e账户不存在');
  return account.info;
}

export const agreementOf = (bizUserId: string, place: In) => signer(bizUserId, place).contractNo;

export function signAgreement(bizUserId: string, place: In) {
  signer(bizUserId, place).contractNo ??= `TL${Date.now()}`;
}

export const isOpen = ({info}: HeldEAccount) => info.step === DONE || info.isSubmit === 1;

export function eAccountDetail(account: HeldEAccount, {member}: MemberCall): EAccount {
  if (!isOpen(account)) throw new Refusal('e账户尚未开通');
  const {info, balance, locked} = account;
  const isOfPerson = info.allInMemberType === 3;
  return {
    id: member.memberId,
    memberId: member.memberId,
    memberRoleId: member.memberRoleId,
    accountBalance: balance,
    lockBalance: locked,
    usableBalance: toCents(balance - locked),
    accountStatus: info.accountStatus,
    name: (isOfPerson ? info.name : info.companyName) ?? '',
    bankNo: (isOfPerson ? info.bankNo : info.accountNo) ?? '',
    bankName: info.bankName ?? '',
  };
}

type Change = {tradeType: string; type: string; change: number; time?: number};

/** Moves the balance and writes it down, the newest first. */
export function changeBalance(account: HeldEAccount, {tradeType, type, change, time = Date.now()}: Change) {
  const before = account.balance;
  account.balance = toCents(before + change);
  const number = `${time}`.slice(-10);
  account.records.unshift({
    bizOrderNo: `DD${number}`,
    tradeNo: `TL${number}${account.records.length}`,
    tradeType,
    type,
    chgAmount: `${change > 0 ? '+' : ''}${change.toFixed(2)}`,
    oriAmount: before.toFixed(2),
    curAmount: account.balance.toFixed(2),
    changeTime: writeTime(time),
  });
}

function writeTime(time: number): string {
  const local = new Date(time - new Date(time).getTimezoneOffset() * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
}
