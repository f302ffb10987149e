/*
 * Declares the web category reads. One covers first categories, and three separate tree reads
 * cover enterprise, platform and purchase, with the choice made by path.
 */
import {get} from '../endpoint';

export const getTemplateWebCategoryWebFindAllFirstCategory = get(
  '/template/web/categoryWeb/findAllFirstCategory',
);
export const getTemplateWebCategoryWebFindEnterpriseCategoryTree = get(
  '/template/web/categoryWeb/findEnterpriseCategoryTree',
);
export const getTemplateWebCategoryWebFindPlatformCategoryTree = get(
  '/template/web/categoryWeb/findPlatformCategoryTree',
);
export const getTemplateWebCategoryWebFindPurchaseCategoryTree = get(
  '/template/web/categoryWeb/findPurchaseCategoryTree',
);
