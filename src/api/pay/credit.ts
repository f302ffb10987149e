import {get} from '../endpoint';

export const getPayCreditGetCredit = get('/pay/credit/getCredit');
export const getPayCreditGetMemberCredit = get('/pay/credit/getMemberCredit');
