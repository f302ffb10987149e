/** How an order came about, as after-sale pages number it; on the order's own pages that is its `orderMode`. */
export const ORDER_TYPE_INQUIRYT_PURCHASE = 1;
export const ORDER_TYPE_DEMAND_PURCHASE = 2;
export const ORDER_TYPE_STORE_PURCHASE = 3;
export const ORDER_TYPE_CENTRAL_PURCHASE = 4;
export const ORDER_TYPE_CHANNEL_DIRECT_MINING = 5;
export const ORDER_TYPE_CHANNEL_STORE = 6;
export const ORDER_TYPE_POINTS = 7;
export const ORDER_TYPE_CHANNEL_POINTS = 8;
export const ORDER_TYPE_INQUIRY_CONTRACT = 9;
export const ORDER_TYPE_BIDDING_CONTRACT = 10;
export const ORDER_TYPE_TENDER_CONTRACT = 11;
export const ORDER_TYPE_REQUISITION = 12;

/** Its prices are points. */
export const checkIsPointsOrder = (orderType: unknown) =>
  orderType === ORDER_TYPE_POINTS || orderType === ORDER_TYPE_CHANNEL_POINTS;

const MATERIAL: unknown[] = [
  ORDER_TYPE_INQUIRY_CONTRACT,
  ORDER_TYPE_BIDDING_CONTRACT,
  ORDER_TYPE_TENDER_CONTRACT,
  ORDER_TYPE_REQUISITION,
];

/** Bought under a contract or a requisition: goods are refunded at their price, whatever has been paid so far. */
export const isMaterialOrder = (orderType: unknown) => MATERIAL.includes(orderType);
