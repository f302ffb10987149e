import {get, post} from '../endpoint';

export const getManageMemberInformationListAdorn = get('/manage/member/information/listAdorn');
export const getManageMemberInformationRelated = get('/manage/member/information/related');
export const getManageMemberInformationSearch = get('/manage/member/information/search');
export const getManageMemberInformationCollectList = get('/manage/member/information/collectList');
export const getManageMemberInformationMaximumCollect = get('/manage/member/information/maximumCollect');
export const getManageMemberInformationMaximumRead = get('/manage/member/information/maximumRead');
export const getManageMemberInformationLatest = get('/manage/member/information/latest');
export const getManageMemberInformationFindById = get('/manage/member/information/findById');
export const getManageMemberInformationFindByIdIn = get('/manage/member/information/findByIdIn');
export const getManageMemberInformationFindAllByCategory = get(
  '/manage/member/information/findAllByCategory',
);
export const getManageMemberInformationFindAllByRecommendLabel = get(
  '/manage/member/information/findAllByRecommendLabel',
);
export const getManageMemberInformationPageByColumnLabel = get(
  '/manage/member/information/pageByColumnLabel',
);
export const getManageMemberInformationPage = get('/manage/member/information/page');
export const getManageMemberInformationInformationColumn = get(
  '/manage/member/information/informationColumn',
);
export const getManageMemberInformationGet = get('/manage/member/information/get');
export const postManageMemberInformationUpdateStatus = post('/manage/member/information/updateStatus');
export const postManageMemberInformationUpdate = post('/manage/member/information/update');
export const postManageMemberInformationDelete = post('/manage/member/information/delete');
export const postManageMemberInformationBatch = post('/manage/member/information/batch');
export const postManageMemberInformationCollect = post('/manage/member/information/collect');
export const postManageMemberInformationAdd = post('/manage/member/information/add');
