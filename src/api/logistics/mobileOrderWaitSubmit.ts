import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {LogisticsOrder, LogisticsOrderForm} from '../types/logistics';

export const postLogisticsMobileOrderWaitSubmitUpdate = post<LogisticsOrderForm>(
  '/logistics/mobile/orderWaitSubmit/update',
);
/** By id or by number; the other one is an empty text. */
export const getLogisticsMobileOrderWaitSubmitGet = get<{id: Digits; code: string}, LogisticsOrder>(
  '/logistics/mobile/orderWaitSubmit/get',
);
export const postLogisticsMobileOrderWaitSubmitAdd = post<LogisticsOrderForm>(
  '/logistics/mobile/orderWaitSubmit/add',
);
