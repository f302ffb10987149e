/*
 * Calculates a freight price at the mobile path, with untyped body and reply, unlike
 * postLogisticsFreightTemplateCalFreightPrice.
 */
import {post} from '../endpoint';

export const postLogisticsMobileFreightTemplateCalFreightPrice = post(
  '/logistics/mobile/freightTemplate/calFreightPrice',
);
