/** Which kind of client a call comes from; this app is always `APP`. */
export const ENVIRONMENT = {WEB: 1, H5: 2, XCX: 3, APP: 4} as const;

/** Where a registration comes from. */
export enum REGISTER_SOURCE_TYPE {
  FROM_ENTERPRISE_WEB_SHOP = 1,
  FROM_ENTERPRISE_H5_WEB_SHOP,
  FROM_ENTERPRISE_APP_SHOP,
  FROM_ENTERPRISE_MINI_APP,
  FROM_ENTERPRISE_WEB_SCORE_SHOP,
  FROM_ENTERPRISE_H5_SCORE_APP,
  FROM_ENTERPRISE_APP_SCORE_SHOP,
  FROM_ENTERPRISE_MINI_SCORE_APP,
  FROM_PLATFORM_IMPORT,
  FROM_MERCHANT_IMPORT,
}

/** Stands for a logistics company that isn't listed, also in what the gateway is sent. */
export const OTHER_LOGISTICS_COMPANY_KEY = '其他';
