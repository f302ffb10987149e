import {get} from '../endpoint';
import type {NewsCategory, NewsOwner} from '../types/content';

export const getManageMobileCategoryMobileAll = get<NewsOwner, NewsCategory[]>(
  '/manage/mobile/categoryMobile/all',
);
