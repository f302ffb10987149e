/*
 * Binds the lookups of drop items for the status, type and emergency level of sample deliveries.
 */
import {get} from '../endpoint';

export const getProductSampleDeliverStatusDropItems = get('/product/sampleDeliver/status/dropItems');
export const getProductSampleDeliverTypeDropItems = get('/product/sampleDeliver/type/dropItems');
export const getProductSampleDeliverEmergencyLevelDropItems = get(
  '/product/sampleDeliver/emergencyLevel/dropItems',
);
