/*
 * Binds the post call that looks up member ids for commodity orders.
 */
import {post} from '../endpoint';

export const postSearchCommodityOrderGetMemberIdList = post('/search/commodity/order/getMemberIdList');
