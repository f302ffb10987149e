import {post} from '../endpoint';

export const postOrderQualityFeignUpdateQualityOrderStatus = post(
  '/order/quality/feign/updateQualityOrderStatus',
);
export const postOrderQualityFeignCheckQualityOrder = post('/order/quality/feign/checkQualityOrder');
