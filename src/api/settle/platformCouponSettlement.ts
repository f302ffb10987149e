import {get, post} from '../endpoint';

export const getSettleAccountsPlatformCouponSettlementPlatformCouponSettlement = get(
  '/settle/accounts/platform/coupon/settlement/platformCouponSettlement',
);
export const getSettleAccountsPlatformCouponSettlementGetPayablePayProve = get(
  '/settle/accounts/platform/coupon/settlement/getPayablePayProve',
);
export const getSettleAccountsPlatformCouponSettlementPagePayableSettlement = get(
  '/settle/accounts/platform/coupon/settlement/pagePayableSettlement',
);
export const getSettleAccountsPlatformCouponSettlementPagePayableSettlementDetail = get(
  '/settle/accounts/platform/coupon/settlement/pagePayableSettlementDetail',
);
export const getSettleAccountsPlatformCouponSettlementPayableExport = get(
  '/settle/accounts/platform/coupon/settlement/payable/export',
);
export const getSettleAccountsPlatformCouponSettlementGetPayableDetail = get(
  '/settle/accounts/platform/coupon/settlement/getPayableDetail',
);
export const getSettleAccountsPlatformCouponSettlementGetReceivablePayProve = get(
  '/settle/accounts/platform/coupon/settlement/getReceivablePayProve',
);
export const getSettleAccountsPlatformCouponSettlementPageReceivableSettlement = get(
  '/settle/accounts/platform/coupon/settlement/pageReceivableSettlement',
);
export const getSettleAccountsPlatformCouponSettlementPageReceivableSettlementDetail = get(
  '/settle/accounts/platform/coupon/settlement/pageReceivableSettlementDetail',
);
export const getSettleAccountsPlatformCouponSettlementReceivableExport = get(
  '/settle/accounts/platform/coupon/settlement/receivable/export',
);
export const getSettleAccountsPlatformCouponSettlementGetReceivableDetail = get(
  '/settle/accounts/platform/coupon/settlement/getReceivableDetail',
);
export const postSettleAccountsPlatformCouponSettlementCouponManualSettlement = post(
  '/settle/accounts/platform/coupon/settlement/couponManualSettlement',
);
export const postSettleAccountsPlatformCouponSettlementPay = post(
  '/settle/accounts/platform/coupon/settlement/pay',
);
export const postSettleAccountsPlatformCouponSettlementAllInPay = post(
  '/settle/accounts/platform/coupon/settlement/all/in/pay',
);
export const postSettleAccountsPlatformCouponSettlementConfirmPayProve = post(
  '/settle/accounts/platform/coupon/settlement/confirmPayProve',
);
export const postSettleAccountsPlatformCouponSettlementConfirmAccountComplete = post(
  '/settle/accounts/platform/coupon/settlement/confirmAccountComplete',
);
