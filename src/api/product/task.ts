/*
 * Binds the post call for the commodity price analysis task.
 */
import {post} from '../endpoint';

export const postProductTaskAnalyseCommodityPrice = post('/product/task/analyseCommodityPrice');
