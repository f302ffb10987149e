import {get, post} from '../endpoint';

export const postSearchMobileShopBrowseRecordDeleteBrowseRecord = post(
  '/search/mobile/shop/browseRecord/deleteBrowseRecord',
);
export const getSearchMobileShopBrowseRecordGetBrowseRecordList = get(
  '/search/mobile/shop/browseRecord/getBrowseRecordList',
);
export const postSearchMobileShopBrowseRecordClearBrowseRecord = post(
  '/search/mobile/shop/browseRecord/clearBrowseRecord',
);
