import {get, post} from '../endpoint';

export const getMarketingMerchantActivityDetail = get('/marketing/merchant/activity/detail');
export const getMarketingMerchantActivityDetailGoodsCouponSelect = get(
  '/marketing/merchant/activity/detail/goods/coupon/select',
);
export const getMarketingMerchantActivityDetailGoodsCouponSelectCondition = get(
  '/marketing/merchant/activity/detail/goods/coupon/select/condition',
);
export const getMarketingMerchantActivityDetailGoodsPage = get(
  '/marketing/merchant/activity/detail/goods/page',
);
export const getMarketingMerchantActivityDetailPrizeCouponSelect = get(
  '/marketing/merchant/activity/detail/prize/coupon/select',
);
export const getMarketingMerchantActivityGetActivityTypeList = get(
  '/marketing/merchant/activity/getActivityTypeList',
);
export const getMarketingMerchantActivityGetInnerStatusList = get(
  '/marketing/merchant/activity/getInnerStatusList',
);
export const getMarketingMerchantActivityInnerRecordPage = get(
  '/marketing/merchant/activity/inner/record/page',
);
export const getMarketingMerchantActivityPage = get('/marketing/merchant/activity/page');
export const getMarketingMerchantActivityPageExamineStep1 = get(
  '/marketing/merchant/activity/page/examine/step1',
);
export const getMarketingMerchantActivityPageExamineStep2 = get(
  '/marketing/merchant/activity/page/examine/step2',
);
export const getMarketingMerchantActivityPageTobeOnline = get(
  '/marketing/merchant/activity/page/tobe/online',
);
export const getMarketingMerchantActivityPageTobeSubmit = get(
  '/marketing/merchant/activity/page/tobe/submit',
);
export const getMarketingMerchantActivityPageTobeSubmitExam = get(
  '/marketing/merchant/activity/page/tobe/submit/exam',
);
export const postMarketingMerchantActivityDelete = post('/marketing/merchant/activity/delete');
export const postMarketingMerchantActivityDeleteBatch = post('/marketing/merchant/activity/delete/batch');
export const postMarketingMerchantActivityExamineStep1 = post('/marketing/merchant/activity/examine/step1');
export const postMarketingMerchantActivityExamineStep1Batch = post(
  '/marketing/merchant/activity/examine/step1/batch',
);
export const postMarketingMerchantActivityExamineStep2 = post('/marketing/merchant/activity/examine/step2');
export const postMarketingMerchantActivityExamineStep2Batch = post(
  '/marketing/merchant/activity/examine/step2/batch',
);
export const postMarketingMerchantActivityGetFilterSkuId = post(
  '/marketing/merchant/activity/getFilterSkuId',
);
export const postMarketingMerchantActivityOnline = post('/marketing/merchant/activity/online');
export const postMarketingMerchantActivityOnlineBatch = post('/marketing/merchant/activity/online/batch');
export const postMarketingMerchantActivityRestart = post('/marketing/merchant/activity/restart');
export const postMarketingMerchantActivitySave = post('/marketing/merchant/activity/save');
export const postMarketingMerchantActivityStop = post('/marketing/merchant/activity/stop');
export const postMarketingMerchantActivitySubmit = post('/marketing/merchant/activity/submit');
export const postMarketingMerchantActivitySubmitBatch = post('/marketing/merchant/activity/submit/batch');
export const postMarketingMerchantActivitySubmitExamine = post('/marketing/merchant/activity/submit/examine');
export const postMarketingMerchantActivitySubmitExamineBatch = post(
  '/marketing/merchant/activity/submit/examine/batch',
);
export const postMarketingMerchantActivityUpdate = post('/marketing/merchant/activity/update');
