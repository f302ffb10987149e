/*
 * Reads the page and the status list under orderConfirm, both with an optional query.
 */
import {get} from '../endpoint';

export const getLogisticsOrderConfirmPage = get('/logistics/orderConfirm/page');
export const getLogisticsOrderConfirmStatusList = get('/logistics/orderConfirm/statusList');
