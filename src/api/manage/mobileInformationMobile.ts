import {get, post} from '../endpoint';

export const getManageMobileInformationMobileList = get('/manage/mobile/informationMobile/list');
export const getManageMobileInformationMobileHistory = get('/manage/mobile/informationMobile/history');
export const postManageMobileInformationMobileCollect = post('/manage/mobile/informationMobile/collect');
export const getManageMobileInformationMobileCollectList = get(
  '/manage/mobile/informationMobile/collectList',
);
export const getManageMobileInformationMobileDetail = get('/manage/mobile/informationMobile/detail');
