import {get} from '../endpoint';
import type {NewsColumn, NewsOwner} from '../types/content';

export const getManageMobileMemberColumnMobileAll = get<NewsOwner, NewsColumn[]>(
  '/manage/mobile/memberColumnMobile/all',
);
