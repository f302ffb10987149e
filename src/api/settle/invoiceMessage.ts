import {get, post} from '../endpoint';

export const getSettleAccountsAgentInvoiceMessageList = get('/settle/accounts/agent/invoice/message/list');
export const postSettleAccountsAgentInvoiceMessageUpdate = post(
  '/settle/accounts/agent/invoice/message/update',
);
export const postSettleAccountsAgentInvoiceMessageDelete = post(
  '/settle/accounts/agent/invoice/message/delete',
);
export const postSettleAccountsAgentInvoiceMessageAdd = post('/settle/accounts/agent/invoice/message/add');
export const getSettleAccountsInvoiceMessagePage = get('/settle/accounts/invoice/message/page');
export const getSettleAccountsInvoiceMessageList = get('/settle/accounts/invoice/message/list');
export const getSettleAccountsInvoiceMessageDetails = get('/settle/accounts/invoice/message/details');
export const getSettleAccountsInvoiceMessageDetailsInside = get(
  '/settle/accounts/invoice/message/details/inside',
);
export const postSettleAccountsInvoiceMessageUpdate = post('/settle/accounts/invoice/message/update');
export const postSettleAccountsInvoiceMessageDelete = post('/settle/accounts/invoice/message/delete');
export const postSettleAccountsInvoiceMessageAdd = post('/settle/accounts/invoice/message/add');
export const postSettleAccountsInvoiceMessageMemberList = post(
  '/settle/accounts/invoice/message/member/list',
);
