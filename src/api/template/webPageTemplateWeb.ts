/*
 * Declares the web endpoints for page templates. The reads find templates by kind or fetch
 * details, and the posts put templates to use, shelve them or tie them to shops. Self, shop and
 * general templates have parallel paths, so a caller must keep to the same family when it reads a
 * template and then uses it.
 */
import {get, post} from '../endpoint';

export const getTemplateWebPageTemplateWebFindAllActivityTemplate = get(
  '/template/web/pageTemplateWeb/findAllActivityTemplate',
);
export const getTemplateWebPageTemplateWebFindAllSelfTemplate = get(
  '/template/web/pageTemplateWeb/findAllSelfTemplate',
);
export const getTemplateWebPageTemplateWebFindAllShelfShopTemplate = get(
  '/template/web/pageTemplateWeb/findAllShelfShopTemplate',
);
/**
 * Covers templates by type through one path, beside the dedicated reads for activity, self and
 * shelf shop templates.
 */
export const getTemplateWebPageTemplateWebFindAllTemplateByType = get(
  '/template/web/pageTemplateWeb/findAllTemplateByType',
);
export const getTemplateWebPageTemplateWebFindEnterpriseTemplate = get(
  '/template/web/pageTemplateWeb/findEnterpriseTemplate',
);
export const getTemplateWebPageTemplateWebFindGoodsDescribeTemplate = get(
  '/template/web/pageTemplateWeb/findGoodsDescribeTemplate',
);
export const getTemplateWebPageTemplateWebFindList = get('/template/web/pageTemplateWeb/findList');
export const getTemplateWebPageTemplateWebFindPlatformTemplate = get(
  '/template/web/pageTemplateWeb/findPlatformTemplate',
);
export const getTemplateWebPageTemplateWebFindSelfTemplate = get(
  '/template/web/pageTemplateWeb/findSelfTemplate',
);
/**
 * Separate from findSelfTemplate, which has no Details suffix; the shop and general variants
 * follow the same naming.
 */
export const getTemplateWebPageTemplateWebFindSelfTemplateDetails = get(
  '/template/web/pageTemplateWeb/findSelfTemplateDetails',
);
export const getTemplateWebPageTemplateWebFindShopTemplateDetails = get(
  '/template/web/pageTemplateWeb/findShopTemplateDetails',
);
export const getTemplateWebPageTemplateWebFindTemplateDetails = get(
  '/template/web/pageTemplateWeb/findTemplateDetails',
);
export const postTemplateWebPageTemplateWebOpenMro = post('/template/web/pageTemplateWeb/openMro');
/**
 * The path under /template/manage/pageTemplate also ends in setSuitShop, but it is a different
 * endpoint.
 */
export const postTemplateWebPageTemplateWebSetSuitShop = post('/template/web/pageTemplateWeb/setSuitShop');
export const postTemplateWebPageTemplateWebShelfTemplate = post(
  '/template/web/pageTemplateWeb/shelfTemplate',
);
/**
 * General form beside useSelfTemplate and useShopTemplate; the path, not a parameter name, tells
 * the three apart.
 */
export const postTemplateWebPageTemplateWebUse = post('/template/web/pageTemplateWeb/use');
export const postTemplateWebPageTemplateWebUseSelfTemplate = post(
  '/template/web/pageTemplateWeb/useSelfTemplate',
);
export const postTemplateWebPageTemplateWebUseShopTemplate = post(
  '/template/web/pageTemplateWeb/useShopTemplate',
);
