import {get, type NoArgument, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {InvoiceTitle} from '../types/invoice';

export const postSettleAccountsMobileInvoiceMessageUpdate = post<InvoiceTitle>(
  '/settle/accounts/mobile/invoice/message/update',
);
export const postSettleAccountsMobileInvoiceMessageDelete = post<{id: number}>(
  '/settle/accounts/mobile/invoice/message/delete',
);
export const postSettleAccountsMobileInvoiceMessageAdd = post<Omit<InvoiceTitle, 'id'>>(
  '/settle/accounts/mobile/invoice/message/add',
);
export const getSettleAccountsMobileInvoiceMessageList = get<NoArgument, InvoiceTitle[]>(
  '/settle/accounts/mobile/invoice/message/list',
);
export const getSettleAccountsMobileInvoiceMessageDetails = get<{id: Digits}, InvoiceTitle>(
  '/settle/accounts/mobile/invoice/message/details',
);
export const getSettleAccountsMobileInvoiceMessageGetDefaultInvoice = get<
  {memberId: Digits; roleId: Digits},
  InvoiceTitle
>('/settle/accounts/mobile/invoice/message/getDefaultInvoice');
