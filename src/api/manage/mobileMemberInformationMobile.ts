import {get, post} from '../endpoint';

export const getManageMobileMemberInformationMobileList = get('/manage/mobile/memberInformationMobile/list');
export const getManageMobileMemberInformationMobileHistory = get(
  '/manage/mobile/memberInformationMobile/history',
);
export const postManageMobileMemberInformationMobileCollect = post(
  '/manage/mobile/memberInformationMobile/collect',
);
export const getManageMobileMemberInformationMobileCollectList = get(
  '/manage/mobile/memberInformationMobile/collectList',
);
export const getManageMobileMemberInformationMobileDetail = get(
  '/manage/mobile/memberInformationMobile/detail',
);
