import {get} from '../endpoint';

export const getOrderQualityCollaborateGetInnerLog = get('/order/quality/collaborate/getInnerLog');
export const getOrderQualityCollaborateDetail = get('/order/quality/collaborate/detail');
export const getOrderQualityCollaborateGetQualityOrderCollaboratePage = get(
  '/order/quality/collaborate/getQualityOrderCollaboratePage',
);
