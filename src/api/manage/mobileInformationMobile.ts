import {get, type NoArgument, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {NewsArticle, NewsOwner, NewsQuery, NewsRecord} from '../types/content';

export const getManageMobileInformationMobileList = get<Paging & NewsQuery, Page<NewsRecord>>(
  '/manage/mobile/informationMobile/list',
);
export const getManageMobileInformationMobileHistory = get<NoArgument, NewsRecord[]>(
  '/manage/mobile/informationMobile/history',
);
export const postManageMobileInformationMobileCollect = post<
  NewsOwner & {informationId: Digits; status: boolean}
>('/manage/mobile/informationMobile/collect');
export const getManageMobileInformationMobileCollectList = get<Paging, Page<NewsRecord>>(
  '/manage/mobile/informationMobile/collectList',
);
export const getManageMobileInformationMobileDetail = get<{id: Digits}, NewsArticle>(
  '/manage/mobile/informationMobile/detail',
);
