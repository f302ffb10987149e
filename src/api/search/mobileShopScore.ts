import {get, post} from '../endpoint';

export const postSearchMobileShopScoreGetCommodityList = post('/search/mobile/shop/score/getCommodityList');
export const getSearchMobileShopScoreGetCategoryTree = get('/search/mobile/shop/score/getCategoryTree');
