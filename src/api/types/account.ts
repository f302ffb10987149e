import type {Digits, Milliseconds} from './common';

/** The member and role with whom an account or a credit is held. */
export type ParentMember = {parentMemberId: Digits; parentMemberRoleId: Digits};

/** A balance account. Money is in yuan. */
export type AssetAccount = {
  id: number;
  memberId: number;
  memberRoleId: number;
  parentMemberName?: string;
  accountBalance: number;
  /** What withdrawals under way have bound. */
  lockBalance: number;
  /** 1 normal, 2 frozen. */
  accountStatus: number;
};

/** The member's account with the payment provider, and the bank card bound to it. */
export type EAccount = AssetAccount & {usableBalance: number; name: string; bankNo: string; bankName: string};

export type AssetTradeRecord = {
  tradeCode: string;
  tradeTime: Milliseconds;
  tradeMoney: number;
  /** 1 recharge, 2 withdrawal, 3 to 5 payment, refund and rebate of orders. */
  operation: number;
  /** 1 to 9, from "withdrawal applied for" to "paid". */
  status: number;
  remark?: string;
};

export type EAccountTradeRecord = {
  bizOrderNo: string;
  tradeNo: string;
  tradeType: string;
  chgAmount: string;
  curAmount: string;
  oriAmount: string;
  changeTime: string;
  type: string;
  remark?: string;
};

/** What the payment provider knows of the member. */
export type EAccountMemberInfo = {
  /** Missing until the member has been created there. */
  bizUserId?: string;
  /** The enterprise's next step: 0 company data, 1 pictures, 2 phone, 3 bank account, 4 done. */
  step: number;
  /** 1: a personal application has been sent. */
  isSubmit: number;
  /** 2 enterprise, 3 personal. */
  allInMemberType: number;
  accountStatus: number;
  /** Number of the signed agreement. */
  contractNo?: string;
  /** Stands beside it; the company's data go back with it as it was read. */
  ContractNo?: string;
  phone?: string;
  name?: string;
  cardType?: number;
  cardNo?: string;
  uniCredit?: string;
  companyName?: string;
  accountNo?: string;
  bankName?: string;
  branchName?: string;
  bankNo?: string;
  memberType?: number;
  picUrl?: {picType: number; picture: string}[];
};

/** What WeChat needs to start a payment in its app. */
export type WeChatPayment = {
  partnerid: string;
  prepayid: string;
  noncestr: string;
  timestamp: string;
  sign: string;
};

export type BankAccount = {id?: number; name: string; bankAccount: string; bankDeposit: string};

export type Credit = {
  /** False: frozen. */
  isUsable: boolean;
  canUseQuota: number;
};

/** The names of its fields are our proposal to the gateway's operator; one that is missing is not shown. */
export type CreditDetail = {quota?: number; usedQuota?: number; canUseQuota?: number};

/** How an account with the payment provider can be recharged. */
export type EAccountRechargeWay = 'WECHATPAY_MINIPROGRAM_ORG' | 'SCAN_ALIPAY' | 'QUICKPAY_VSP';

/** An enterprise that opens an account with the payment provider. */
export type CompanyInfo = {
  companyName: string;
  /** Unified social credit code. */
  uniCredit: string;
  /** The legal representative. */
  name: string;
  phone: string;
  cardType: 1;
  cardNo: string;
  accountNo: string;
  bankName?: string;
  branchName: string;
  bankNo: string;
  isAuth: false;
  /** Sent back as they were read. */
  ContractNo?: string;
  picUrl?: EAccountMemberInfo['picUrl'];
  memberType?: number;
};
