/*
 * Reads orders and their status list at the platform paths; being GET calls, they use ctlType none
 * unless the options say otherwise.
 */
import {get} from '../endpoint';

export const getLogisticsPlatformOrderGet = get('/logistics/platform/order/get');
export const getLogisticsPlatformOrderPage = get('/logistics/platform/order/page');
export const getLogisticsPlatformOrderStatusList = get('/logistics/platform/order/statusList');
