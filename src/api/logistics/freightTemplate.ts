/*
 * Maintains freight templates and calculates a freight price for ordered goods. The calculation
 * has a typed body and reply, while the template calls work on plain records.
 */
import {get, post} from '../endpoint';
import type {FreightGoods} from '../types/logistics';

/**
 * Both fields are required, so the compiler refuses a call without a body. The data in the reply
 * is typed as a bare number, not as a record.
 */
export const postLogisticsFreightTemplateCalFreightPrice = post<
  {orderProductList: FreightGoods[]; receiverAddressId: number},
  number
>('/logistics/freightTemplate/calFreightPrice');
export const getLogisticsFreightTemplatePage = get('/logistics/freightTemplate/page');
export const getLogisticsFreightTemplateGet = get('/logistics/freightTemplate/get');
export const postLogisticsFreightTemplateUpdate = post('/logistics/freightTemplate/update');
export const postLogisticsFreightTemplateEnable = post('/logistics/freightTemplate/enable');
export const postLogisticsFreightTemplateDelete = post('/logistics/freightTemplate/delete');
export const postLogisticsFreightTemplateAdd = post('/logistics/freightTemplate/add');
