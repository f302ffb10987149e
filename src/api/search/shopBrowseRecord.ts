import {get, post} from '../endpoint';

export const getSearchShopBrowseRecordGetBrowseRecordList = get(
  '/search/shop/browseRecord/getBrowseRecordList',
);
export const postSearchShopBrowseRecordClearBrowseRecord = post(
  '/search/shop/browseRecord/clearBrowseRecord',
);
export const postSearchShopBrowseRecordDeleteBrowseRecord = post(
  '/search/shop/browseRecord/deleteBrowseRecord',
);
