import {get, post} from '../endpoint';

export const getSearchShopScoreGetCategoryTree = get('/search/shop/score/getCategoryTree');
export const postSearchShopScoreGetCommodityList = post('/search/shop/score/getCommodityList');
