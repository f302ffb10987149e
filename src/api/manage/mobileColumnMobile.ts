import {get} from '../endpoint';
import type {NewsColumn, NewsOwner} from '../types/content';

export const getManageMobileColumnMobileAll = get<NewsOwner, NewsColumn[]>('/manage/mobile/columnMobile/all');
