/*
 * Binds the one post call that updates a sample delivery by quality order.
 */
import {post} from '../endpoint';

export const postProductFeignSampleDeliveryUpdateByQualityOrder = post(
  '/product/feign/sampleDelivery/updateByQualityOrder',
);
