import {get, type NoArgument, post} from '../endpoint';
import type {CompanyInfo, EAccountMemberInfo} from '../types/account';

export const postPayAllInPayPersonalCrate = post<{
  name: string;
  phone: string;
  cardNo: string;
  verificationCode: string;
  cardType: 1;
  verificationCodeType: 9;
}>('/pay/allInPay/personalCrate');
export const postPayAllInPayBindCompanyAccount = post<{
  accountNo: string;
  bankName: string;
  branchName: string;
  bankNo: string;
}>('/pay/allInPay/bindCompanyAccount');
/** Answers with the address of the web page where the agreement is signed. */
export const postPayAllInPaySignContract = post<{jumpPageType: 1}, string>('/pay/allInPay/signContract');
/** Answers with the address of the web page that shows the signed agreement. */
export const postPayAllInPaySignContractQuery = post<{jumpPageType: 1}, string>(
  '/pay/allInPay/signContractQuery',
);
export const postPayAllInPayCreateMember = post<NoArgument>('/pay/allInPay/createMember');
/** Types: 9 to open an account or bind a phone, 6 to unbind one. */
export const postPayAllInPaySendVerificationCode = post<{phone: string; verificationCodeType: 9 | 6}>(
  '/pay/allInPay/sendVerificationCode',
);
/** An upload item with its kind: 1 business licence, 8 and 9 the identity card's portrait and emblem side. */
export const postPayAllInPayIdCardCollect = post<{
  picType: 1 | 8 | 9;
  uri?: string;
  [uploadItem: string]: unknown;
}>('/pay/allInPay/idCardCollect');
export const postPayAllInPayBindPhone = post<{phone: string; verificationCode: string}>(
  '/pay/allInPay/bindPhone',
);
export const postPayAllInPayBindBankCard = post<{cardNo: string; phone: string; verificationCode: string}>(
  '/pay/allInPay/bindBankCard',
);
export const postPayAllInPayGetMemberInfo = post<NoArgument, EAccountMemberInfo>(
  '/pay/allInPay/getMemberInfo',
);
export const postPayAllInPayUnbindPhone = post<{phone: string; verificationCode: string}>(
  '/pay/allInPay/unbindPhone',
);
export const postPayAllInPayUnbindBankCard = post<{cardNo: string}>('/pay/allInPay/unbindBankCard');
export const postPayAllInPaySetCompanyInfo = post<CompanyInfo>('/pay/allInPay/setCompanyInfo');
export const postPayAllInPayApplyBindBankCard = post<{
  name: string;
  phone: string;
  identityType: number;
  identityNo: string;
  cardNo: string;
}>('/pay/allInPay/applyBindBankCard');
export const getPayAllInPayGetBankList = get<NoArgument, {name: string}[]>('/pay/allInPay/getBankList');
export const getPayAllInPayGetAuthMemberInfo = get('/pay/allInPay/getAuthMemberInfo');
export const postPayAllInPayUpdatePersonal = post('/pay/allInPay/updatePersonal');
export const postPayAllInPaySubmitPersonal = post('/pay/allInPay/submitPersonal');
export const postPayAllInPayAddEnterPriseMember = post('/pay/allInPay/addEnterPriseMember');
export const postPayAllInPaySubmitEnterPriseMember = post('/pay/allInPay/submitEnterPriseMember');
export const postPayAllInPayGetUserInfo = post('/pay/allInPay/getUserInfo');
export const postPayAllInPayGetUserPhone = post('/pay/allInPay/getUserPhone');
export const postPayAllInPaySetRealName = post('/pay/allInPay/setRealName');
export const postPayAllInPayApplyBindAcct = post('/pay/allInPay/applyBindAcct');
export const postPayAllInPaySetPayPwd = post('/pay/allInPay/setPayPwd');
