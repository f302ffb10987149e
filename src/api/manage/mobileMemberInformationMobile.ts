import {get, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {NewsArticle, NewsOwner, NewsQuery, NewsRecord} from '../types/content';

export const getManageMobileMemberInformationMobileList = get<Paging & NewsQuery, Page<NewsRecord>>(
  '/manage/mobile/memberInformationMobile/list',
);
export const getManageMobileMemberInformationMobileHistory = get(
  '/manage/mobile/memberInformationMobile/history',
);
export const postManageMobileMemberInformationMobileCollect = post<
  NewsOwner & {informationId: Digits; status: boolean}
>('/manage/mobile/memberInformationMobile/collect');
export const getManageMobileMemberInformationMobileCollectList = get<Paging & NewsOwner, Page<NewsRecord>>(
  '/manage/mobile/memberInformationMobile/collectList',
);
export const getManageMobileMemberInformationMobileDetail = get<{id: Digits}, NewsArticle>(
  '/manage/mobile/memberInformationMobile/detail',
);
