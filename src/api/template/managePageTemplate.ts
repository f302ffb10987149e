/*
 * Declares three post endpoints under /template/manage/pageTemplate, with enable and stop on
 * separate paths rather than one flag.
 */
import {post} from '../endpoint';

export const postTemplateManagePageTemplateEnable = post('/template/manage/pageTemplate/enable');
export const postTemplateManagePageTemplateSetSuitShop = post('/template/manage/pageTemplate/setSuitShop');
export const postTemplateManagePageTemplateStop = post('/template/manage/pageTemplate/stop');
