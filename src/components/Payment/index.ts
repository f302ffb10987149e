export {askPhoneCode, PhoneCodeModal} from './PhoneCodeModal';
export {useAlipay} from './useAlipay';
export {orderPage, useCreateOnce} from './useCreateOnce';
export {type PayOutcome, usePayment} from './usePayment';
export {CHECKOUT_PAGES, useSubmitOrder} from './useSubmitOrder';
