/*
 * Declares the mobile category reads. Three of them answer a plain HomeCategory array, without
 * paging, and the last one answers a boolean.
 */
import {get} from '../endpoint';
import type {Digits} from '../types/common';
import type {HomeCategory} from '../types/mall';

export const getTemplateMobileCategoryMobileEnterpriseCategory = get<{id: Digits}, HomeCategory[]>(
  '/template/mobile/categoryMobile/enterpriseCategory',
);
/**
 * Shares its query and answer types with the selfMemberCategory read, so the compiler can't notice
 * if the two are mixed up; the path alone tells them apart.
 */
export const getTemplateMobileCategoryMobileChannelMemberCategory = get<
  {id: Digits; memberId: Digits; roleId: Digits},
  HomeCategory[]
>('/template/mobile/categoryMobile/channelMemberCategory');
export const getTemplateMobileCategoryMobileSelfMemberCategory = get<
  {id: Digits; memberId: Digits; roleId: Digits},
  HomeCategory[]
>('/template/mobile/categoryMobile/selfMemberCategory');
/** Answers whether the category has a page of its own. */
export const getTemplateMobileCategoryMobileCheckCategory = get<
  {templateId: Digits; categoryId: Digits},
  boolean
>('/template/mobile/categoryMobile/checkCategory');
