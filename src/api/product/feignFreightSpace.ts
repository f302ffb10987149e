import {get, post} from '../endpoint';

export const getProductFeignFreightSpaceGetCommodityInventory = get(
  '/product/feign/freightSpace/getCommodityInventory',
);
export const postProductFeignFreightSpaceDeductInventory = post(
  '/product/feign/freightSpace/deductInventory',
);
export const postProductFeignFreightSpaceDeductCustomInventory = post(
  '/product/feign/freightSpace/deductCustomInventory',
);
export const postProductFeignFreightSpaceGetInventoryPattern = post(
  '/product/feign/freightSpace/getInventoryPattern',
);
export const postProductFeignFreightSpaceReturnCustomInventory = post(
  '/product/feign/freightSpace/returnCustomInventory',
);
export const postProductFeignFreightSpaceReturnCustomOccupiedInventory = post(
  '/product/feign/freightSpace/returnCustomOccupiedInventory',
);
export const postProductFeignFreightSpaceGetOrderCommodityOccupiedInventory = post(
  '/product/feign/freightSpace/getOrderCommodityOccupiedInventory',
);
export const postProductFeignFreightSpaceReturnInventory = post(
  '/product/feign/freightSpace/returnInventory',
);
export const postProductFeignFreightSpaceReturnOccupiedInventory = post(
  '/product/feign/freightSpace/returnOccupiedInventory',
);
