/*
 * Binds the platform's own marketing activities to their paths: `get` for details, choice lists,
 * records and pages, `post` for changes of state. Names follow from the method and the path, so
 * `get` with '/marketing/platform/activity/page/tobe/online' gives
 * getMarketingPlatformActivityPageTobeOnline. No call names its types, so the defaults of `get`
 * and `post` hold and field names are not checked here.
 */
import {get, post} from '../endpoint';

export const getMarketingPlatformActivityDetail = get('/marketing/platform/activity/detail');
/**
 * Coupons for goods and coupons for prizes have separate select paths, so the two lists are not
 * interchangeable.
 */
export const getMarketingPlatformActivityDetailGoodsCouponSelect = get(
  '/marketing/platform/activity/detail/goods/coupon/select',
);
export const getMarketingPlatformActivityDetailGoodsPage = get(
  '/marketing/platform/activity/detail/goods/page',
);
export const getMarketingPlatformActivityDetailGoodsPageTobeSignUp = get(
  '/marketing/platform/activity/detail/goods/page/tobe/sign/up',
);
export const getMarketingPlatformActivityDetailPrizeCouponSelect = get(
  '/marketing/platform/activity/detail/prize/coupon/select',
);
export const getMarketingPlatformActivityDetailTobeSignUp = get(
  '/marketing/platform/activity/detail/tobe/sign/up',
);
/**
 * This segment and the two status lists below are in camel case within the path itself, unlike the
 * slash-separated words elsewhere, and must stay so to match.
 */
export const getMarketingPlatformActivityGetActivityTypeList = get(
  '/marketing/platform/activity/getActivityTypeList',
);
/**
 * Inner and outer statuses come from separate lists, just as the records below have separate
 * pages.
 */
export const getMarketingPlatformActivityGetInnerStatusList = get(
  '/marketing/platform/activity/getInnerStatusList',
);
export const getMarketingPlatformActivityGetOuterStatusList = get(
  '/marketing/platform/activity/getOuterStatusList',
);
export const getMarketingPlatformActivityInnerRecordPage = get(
  '/marketing/platform/activity/inner/record/page',
);
export const getMarketingPlatformActivityOuterRecordPage = get(
  '/marketing/platform/activity/outer/record/page',
);
export const getMarketingPlatformActivityPage = get('/marketing/platform/activity/page');
/**
 * The two examine pages have no `tobe` in their path, while their counterparts under signup do, so
 * a path cannot be copied from one to the other.
 */
export const getMarketingPlatformActivityPageExamineStep1 = get(
  '/marketing/platform/activity/page/examine/step1',
);
export const getMarketingPlatformActivityPageExamineStep2 = get(
  '/marketing/platform/activity/page/examine/step2',
);
/**
 * The `tobe` pages list by pending step. Some have a like-named `post` further down, such as
 * page/tobe/online with online and page/tobe/submit with submit; this one has no `add`, and the
 * nearest is save.
 */
export const getMarketingPlatformActivityPageTobeAdd = get('/marketing/platform/activity/page/tobe/add');
export const getMarketingPlatformActivityPageTobeOnline = get(
  '/marketing/platform/activity/page/tobe/online',
);
export const getMarketingPlatformActivityPageTobeSignUp = get(
  '/marketing/platform/activity/page/tobe/sign/up',
);
export const getMarketingPlatformActivityPageTobeSubmit = get(
  '/marketing/platform/activity/page/tobe/submit',
);
export const postMarketingPlatformActivityCancel = post('/marketing/platform/activity/cancel');
export const postMarketingPlatformActivityDelete = post('/marketing/platform/activity/delete');
/**
 * Batch work has its own path, here and for submit; the other changes have no batch form in this
 * group.
 */
export const postMarketingPlatformActivityDeleteBatch = post('/marketing/platform/activity/delete/batch');
export const postMarketingPlatformActivityExamineSignUp = post(
  '/marketing/platform/activity/examine/sign/up',
);
/**
 * Each examine step has its own path, so the step is chosen by the constant called and not by a
 * field.
 */
export const postMarketingPlatformActivityExamineStep1 = post('/marketing/platform/activity/examine/step1');
export const postMarketingPlatformActivityExamineStep2 = post('/marketing/platform/activity/examine/step2');
export const postMarketingPlatformActivityOnline = post('/marketing/platform/activity/online');
export const postMarketingPlatformActivityRestart = post('/marketing/platform/activity/restart');
export const postMarketingPlatformActivitySave = post('/marketing/platform/activity/save');
export const postMarketingPlatformActivityStop = post('/marketing/platform/activity/stop');
export const postMarketingPlatformActivitySubmit = post('/marketing/platform/activity/submit');
export const postMarketingPlatformActivitySubmitBatch = post('/marketing/platform/activity/submit/batch');
/**
 * A different path from plain submit above, though the names are close.
 */
export const postMarketingPlatformActivitySubmitExamine = post('/marketing/platform/activity/submit/examine');
export const postMarketingPlatformActivityUpdate = post('/marketing/platform/activity/update');
/**
 * Separate from the general update above, with a path just for time.
 */
export const postMarketingPlatformActivityUpdateTime = post('/marketing/platform/activity/update/time');
