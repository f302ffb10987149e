/*
 * Reads the page and the status list under orderSubmit, both as plain records.
 */
import {get} from '../endpoint';

export const getLogisticsOrderSubmitPage = get('/logistics/orderSubmit/page');
export const getLogisticsOrderSubmitStatusList = get('/logistics/orderSubmit/statusList');
