import {get, post} from '../endpoint';

export const getSearchShopOftenSelectGetOftenSelect = get('/search/shop/oftenSelect/getOftenSelect');
export const getSearchShopOftenSelectGetOftenSelectList = get('/search/shop/oftenSelect/getOftenSelectList');
export const postSearchShopOftenSelectDeleteOftenSelect = post('/search/shop/oftenSelect/deleteOftenSelect');
export const postSearchShopOftenSelectSaveOrUpdateOftenSelect = post(
  '/search/shop/oftenSelect/saveOrUpdateOftenSelect',
);
