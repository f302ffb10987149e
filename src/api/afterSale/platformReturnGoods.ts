import {get, post} from '../endpoint';

export const getAsPlatformReturnGoodsDetail = get('/as/platform/returnGoods/detail');
export const postAsPlatformReturnGoodsPageToBeVerify = post('/as/platform/returnGoods/pageToBeVerify');
export const postAsPlatformReturnGoodsVerify = post('/as/platform/returnGoods/verify');
