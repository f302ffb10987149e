import {get, type NoArgument, post} from '../endpoint';
import type {BrowseRecord} from '../types/commodity';
import type {Page, Paging} from '../types/common';

export const postSearchMobileShopBrowseRecordDeleteBrowseRecord = post<{idList: number[]}>(
  '/search/mobile/shop/browseRecord/deleteBrowseRecord',
);
export const getSearchMobileShopBrowseRecordGetBrowseRecordList = get<Paging, Page<BrowseRecord>>(
  '/search/mobile/shop/browseRecord/getBrowseRecordList',
);
export const postSearchMobileShopBrowseRecordClearBrowseRecord = post<NoArgument>(
  '/search/mobile/shop/browseRecord/clearBrowseRecord',
);
