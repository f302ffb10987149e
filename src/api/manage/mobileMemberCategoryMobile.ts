import {get} from '../endpoint';
import type {NewsCategory, NewsOwner} from '../types/content';

export const getManageMobileMemberCategoryMobileAll = get<NewsOwner, NewsCategory[]>(
  '/manage/mobile/memberCategoryMobile/all',
);
