import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {CategoryTemplate} from '../types/mall';

export const getTemplateAdornAppEnterpriseFind = get<{templateId: Digits}, CategoryTemplate>(
  '/template/adorn/appEnterprise/find',
);
export const postTemplateAdornAppEnterpriseSave = post('/template/adorn/appEnterprise/save');
