import {get, post} from '../endpoint';

export const postSettleAccountsMobileInvoiceMessageUpdate = post(
  '/settle/accounts/mobile/invoice/message/update',
);
export const postSettleAccountsMobileInvoiceMessageDelete = post(
  '/settle/accounts/mobile/invoice/message/delete',
);
export const postSettleAccountsMobileInvoiceMessageAdd = post('/settle/accounts/mobile/invoice/message/add');
export const getSettleAccountsMobileInvoiceMessageList = get('/settle/accounts/mobile/invoice/message/list');
export const getSettleAccountsMobileInvoiceMessageDetails = get(
  '/settle/accounts/mobile/invoice/message/details',
);
export const getSettleAccountsMobileInvoiceMessageGetDefaultInvoice = get(
  '/settle/accounts/mobile/invoice/message/getDefaultInvoice',
);
