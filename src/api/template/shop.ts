/*
 * Declares the endpoints under /template/shop, mostly reads that look shops up by different
 * criteria such as type, environment or site. The details read is the one with declared types; the
 * others leave query and answer unchecked against a specific shape.
 */
import {get, post} from '../endpoint';
import type {Digits} from '../types/common';

/**
 * Fixes the answer to id, name and type, so using another field of the answer needs this inline
 * type extended first.
 */
export const getTemplateShopDetails = get<{id: Digits}, {id: number; name: string; type: number}>(
  '/template/shop/details',
);
export const getTemplateShopOpenMro = get('/template/shop/openMro');
export const getTemplateShopEnableAllShopList = get('/template/shop/enableAllShopList');
export const getTemplateShopShopInfo = get('/template/shop/shopInfo');
export const getTemplateShopListAdorn = get('/template/shop/listAdorn');
export const getTemplateShopFindShop = get('/template/shop/findShop');
export const getTemplateShopListEnterpriseShopBySite = get('/template/shop/listEnterpriseShopBySite');
export const getTemplateShopAll = get('/template/shop/all');
export const getTemplateShopFindShopsByEnvironment = get('/template/shop/findShopsByEnvironment');
export const getTemplateShopFindAllByShopTypeAndEnvironment = get(
  '/template/shop/findAllByShopTypeAndEnvironment',
);
/**
 * Its path continues the one of the plain all read with further segments, yet the two are separate
 * endpoints.
 */
export const getTemplateShopAllByShopType = get('/template/shop/all/by/shop/type');
export const getTemplateShopFindByMemberType = get('/template/shop/findByMemberType');
export const getTemplateShopListShopByReq = get('/template/shop/listShopByReq');
export const getTemplateShopFindByDoorType = get('/template/shop/findByDoorType');
export const getTemplateShopFindShopsByShopType = get('/template/shop/findShopsByShopType');
export const postTemplateShopEditShopInfo = post('/template/shop/editShopInfo');
/**
 * Built with post, unlike the other lookups here, so the ids go with a post request.
 */
export const postTemplateShopByIdList = post('/template/shop/byIdList');
