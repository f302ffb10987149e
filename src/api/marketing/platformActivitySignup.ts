/*
 * Binds sign-ups for platform activities to their paths, apart from the activities themselves.
 * Reading goes through `get`, and saving, submitting and examining through `post`, with default
 * types throughout. The `tobe` pages line up with the later actions: page/tobe/examine/step1 with
 * examine/step1, and page/tobe/submit/sign/up with submit/sign/up.
 */
import {get, post} from '../endpoint';

export const getMarketingPlatformActivitySignupDetail = get('/marketing/platform/activity/signup/detail');
export const getMarketingPlatformActivitySignupDetailGoodsCouponSelect = get(
  '/marketing/platform/activity/signup/detail/goods/coupon/select',
);
/**
 * Extends the select path above by `condition`; the prize coupons below have no such counterpart.
 */
export const getMarketingPlatformActivitySignupDetailGoodsCouponSelectCondition = get(
  '/marketing/platform/activity/signup/detail/goods/coupon/select/condition',
);
export const getMarketingPlatformActivitySignupDetailGoodsPage = get(
  '/marketing/platform/activity/signup/detail/goods/page',
);
/**
 * Records sit under `detail` here, whereas the activity's own record pages hang directly from its
 * root path.
 */
export const getMarketingPlatformActivitySignupDetailInnerRecordPage = get(
  '/marketing/platform/activity/signup/detail/inner/record/page',
);
export const getMarketingPlatformActivitySignupDetailOuterRecordPage = get(
  '/marketing/platform/activity/signup/detail/outer/record/page',
);
export const getMarketingPlatformActivitySignupDetailPrizeCouponSelect = get(
  '/marketing/platform/activity/signup/detail/prize/coupon/select',
);
/**
 * Has its own type and status lists under signup, so these need not be taken from the activity
 * paths.
 */
export const getMarketingPlatformActivitySignupGetActivityTypeList = get(
  '/marketing/platform/activity/signup/getActivityTypeList',
);
export const getMarketingPlatformActivitySignupGetInnerStatusList = get(
  '/marketing/platform/activity/signup/getInnerStatusList',
);
export const getMarketingPlatformActivitySignupGetOuterStatusList = get(
  '/marketing/platform/activity/signup/getOuterStatusList',
);
export const getMarketingPlatformActivitySignupPage = get('/marketing/platform/activity/signup/page');
/**
 * Pages for the two examine steps are separate, and so are the actions below; keep page and action
 * on the same step.
 */
export const getMarketingPlatformActivitySignupPageTobeExamineStep1 = get(
  '/marketing/platform/activity/signup/page/tobe/examine/step1',
);
export const getMarketingPlatformActivitySignupPageTobeExamineStep2 = get(
  '/marketing/platform/activity/signup/page/tobe/examine/step2',
);
/**
 * Differs from the next page but one by the ending `sign/up`; submit and submit/sign/up are two
 * distinct actions, each with its own page.
 */
export const getMarketingPlatformActivitySignupPageTobeSubmit = get(
  '/marketing/platform/activity/signup/page/tobe/submit',
);
export const getMarketingPlatformActivitySignupPageTobeSubmitSignUp = get(
  '/marketing/platform/activity/signup/page/tobe/submit/sign/up',
);
export const postMarketingPlatformActivitySignupExamineStep1 = post(
  '/marketing/platform/activity/signup/examine/step1',
);
/**
 * Single and batch forms have different paths in both steps, so a list belongs to this one and not
 * to the call above.
 */
export const postMarketingPlatformActivitySignupExamineStep1Batch = post(
  '/marketing/platform/activity/signup/examine/step1/batch',
);
export const postMarketingPlatformActivitySignupExamineStep2 = post(
  '/marketing/platform/activity/signup/examine/step2',
);
export const postMarketingPlatformActivitySignupExamineStep2Batch = post(
  '/marketing/platform/activity/signup/examine/step2/batch',
);
/**
 * Sent with `post` although the path segment starts with `get`, which is why the name holds both
 * words.
 */
export const postMarketingPlatformActivitySignupGetFilterSkuId = post(
  '/marketing/platform/activity/signup/getFilterSkuId',
);
export const postMarketingPlatformActivitySignupSave = post('/marketing/platform/activity/signup/save');
export const postMarketingPlatformActivitySignupSubmit = post('/marketing/platform/activity/signup/submit');
/**
 * Covers plain submit only; sign-up submission has its own batch path further down.
 */
export const postMarketingPlatformActivitySignupSubmitBatch = post(
  '/marketing/platform/activity/signup/submit/batch',
);
export const postMarketingPlatformActivitySignupSubmitSignUp = post(
  '/marketing/platform/activity/signup/submit/sign/up',
);
export const postMarketingPlatformActivitySignupSubmitSignUpBatch = post(
  '/marketing/platform/activity/signup/submit/sign/up/batch',
);
export const postMarketingPlatformActivitySignupUpdate = post('/marketing/platform/activity/signup/update');
