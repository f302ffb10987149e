/*
 * Keeps receiver addresses under the agent segment. The operations share their names with those
 * outside agent but have paths of their own, so Agent in the name decides which one is called.
 */
import {get, post} from '../endpoint';

export const getLogisticsReceiverAddressAgentPage = get('/logistics/receiverAddress/agent/page');
export const postLogisticsReceiverAddressAgentAdd = post('/logistics/receiverAddress/agent/add');
export const postLogisticsReceiverAddressAgentDelete = post('/logistics/receiverAddress/agent/delete');
export const postLogisticsReceiverAddressAgentUpdate = post('/logistics/receiverAddress/agent/update');
