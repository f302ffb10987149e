import {get, post} from '../endpoint';

export const getMemberCustomerScoringIndicatorPage = get('/member/customer/scoring/indicator/page');
export const getMemberCustomerScoringIndicatorToAssignedPage = get(
  '/member/customer/scoring/indicator/toAssignedPage',
);
export const getMemberCustomerScoringTemplateDetail = get('/member/customer/scoring/template/detail');
export const getMemberCustomerScoringTemplatePage = get('/member/customer/scoring/template/page');
export const getMemberCustomerScoringTemplateTypeList = get('/member/customer/scoring/template/typeList');
export const postMemberCustomerScoringIndicatorSubmit = post('/member/customer/scoring/indicator/submit');
export const postMemberCustomerScoringTemplateAdd = post('/member/customer/scoring/template/add');
export const postMemberCustomerScoringTemplateDelete = post('/member/customer/scoring/template/delete');
export const postMemberCustomerScoringTemplateStartOrStop = post(
  '/member/customer/scoring/template/startOrStop',
);
export const postMemberCustomerScoringTemplateUpdate = post('/member/customer/scoring/template/update');
