/**
 * The build settings: environment variables at build time, fixed from then on. Each has a default with which
 * the app runs at once against the sample gateway.
 */

export type Language = 'zh-CN' | 'en-US' | 'ko-KR';

/** Base address of the gateway, without a "/" at its end. */
export const BACK_GATEWAY = process.env.BACK_GATEWAY || 'http://localhost:4600';

// Many systems set this variable to a value of their own, such as "en_US:en"; it counts as none.
export const LANGUAGE: Language =
  process.env.LANGUAGE === 'en-US' || process.env.LANGUAGE === 'ko-KR' ? process.env.LANGUAGE : 'zh-CN';

/** A development build: no update check, and the developer's console commands are there. */
export const IS_DEV = (process.env.IS_DEV || 'FALSE').toLowerCase() === 'true';
export const DEV = process.env.DEV || '';

/** Shared with the gateway: 16 characters that hide passwords and some phone numbers on their way. */
export const AES_KEY = process.env.AES_KEY || 'velmora-sample-k';

/** Web page that a shared group-buying offer opens. */
export const H5_LINK = process.env.H5_LINK || 'https://h5.velmora.example/group';
/** Web page that a shared news article opens. */
export const INFO_DETAIL_LINK = process.env.INFO_DETAIL_LINK || 'https://h5.velmora.example/news';

export const WECHAT_APPID = process.env.WECHAT_APPID || 'wx0000000000000000';
export const WECHAT_UNIVERSALLINK = process.env.WECHAT_UNIVERSALLINK || 'https://app.velmora.example/';
/** Comes back with a WeChat authorisation, and shows that it was asked for here. */
export const WECHAT_OAUTH_STATE = process.env.WECHAT_OAUTH_STATE || 'velmora_sign_in';
export const MINI_PROGRAME_APPID = process.env.MINI_PROGRAME_APPID || 'gh_000000000000';
/** Which edition of it opens: 0 released, 1 for tests, 2 preview. */
export const MINI_PROGRAME_TYPE = Number(process.env.MINI_PROGRAME_TYPE || 1) as 0 | 1 | 2;
/** Addresses of this scheme open the app; `app.json` registers it. */
export const APP_SCHEME = process.env.APP_SCHEME || 'velmora';
export const ALIPAY_SCHEME = process.env.ALIPAY_SCHEME || 'alipayurlschemevm';

/** Customer-service web page; the app adds the buyer and the mall to it. */
export const QIYU_H5_URL = process.env.QIYU_H5_URL || 'https://service.velmora.example/chat';
/** The chat page behind the customer-service tab. */
export const CUSTOMER_SERVICE_TAB_URL =
  process.env.CUSTOMER_SERVICE_TAB_URL || 'https://service.velmora.example/tab';
/** Account key of the customer service; without one the customer-service entries say that it is not open. */
export const CUSTOMER_SERVICE_KEY = process.env.CUSTOMER_SERVICE_KEY || '';
/** Address of the outside parcel-tracking service. */
export const PARCEL_TRACKING_URL = process.env.PARCEL_TRACKING_URL || 'https://parcel.velmora.example';
/** Where the iOS app is handed out. */
export const IOS_APP_URL = process.env.IOS_APP_URL || 'https://app.velmora.example/ios';
/** Host of the pictures that belong to the app's own pages. */
export const PICTURE_HOST = process.env.PICTURE_HOST || 'https://img.velmora.example';
export const HELP_DOCUMENT_URL = process.env.HELP_DOCUMENT_URL || 'https://help.velmora.example';
