/*
 * Defines the vendor's mobile endpoints: paged order lists and a detail through get, validation
 * steps through post. Grade one, grade two, submit and confirm each have a post path, and the
 * matching list is that path plus /page. None of them pass type arguments, unlike many of the
 * buyer's.
 */
import {get, post} from '../endpoint';

export const getOrderMobileVendorValidateGradeOnePage = get('/order/mobile/vendor/validate/grade/one/page');
export const getOrderMobileVendorValidateGradeTwoPage = get('/order/mobile/vendor/validate/grade/two/page');
export const getOrderMobileVendorValidateSubmitPage = get('/order/mobile/vendor/validate/submit/page');
export const getOrderMobileVendorValidateConfirmPage = get('/order/mobile/vendor/validate/confirm/page');
export const getOrderMobileVendorPage = get('/order/mobile/vendor/page');
export const getOrderMobileVendorDetail = get('/order/mobile/vendor/detail');
/**
 * The page of the validate path itself, beside the pages of the single steps.
 */
export const getOrderMobileVendorValidatePage = get('/order/mobile/vendor/validate/page');
export const getOrderMobileVendorValidateSubscripts = get('/order/mobile/vendor/validate/subscripts');
/**
 * Sits below validate/submit, as does the payment update, but is its own call and not part of the
 * submit post.
 */
export const postOrderMobileVendorValidateSubmitFreightUpdate = post(
  '/order/mobile/vendor/validate/submit/freight/update',
);
export const postOrderMobileVendorValidateGradeOne = post('/order/mobile/vendor/validate/grade/one');
export const postOrderMobileVendorValidateGradeTwo = post('/order/mobile/vendor/validate/grade/two');
export const postOrderMobileVendorValidateSubmitPaymentUpdate = post(
  '/order/mobile/vendor/validate/submit/payment/update',
);
export const postOrderMobileVendorValidateSubmit = post('/order/mobile/vendor/validate/submit');
export const postOrderMobileVendorValidateConfirm = post('/order/mobile/vendor/validate/confirm');
