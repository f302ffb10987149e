/*
 * Binds the mobile goods calls: single goods, materials and states go through get, while
 * examination, submission and freezing go through post. Only the goods list names its types, so
 * the other calls declare no shape here.
 */
import {get, post} from '../endpoint';
import type {CatalogueGoods} from '../types/commodity';
import type {Page, Paging} from '../types/common';

/**
 * The request joins Paging with an optional name, and the reply is a Page of CatalogueGoods. Such
 * type arguments exist at compile time only and do not check what the server sends.
 */
export const getProductMobileGoodsGetGoodsList = get<Paging & {name?: string}, Page<CatalogueGoods>>(
  '/product/mobile/goods/getGoodsList',
);
export const getProductMobileGoodsGetGoods = get('/product/mobile/goods/getGoods');
export const getProductMobileGoodsGetGoodsProcessDetail = get('/product/mobile/goods/getGoodsProcessDetail');
export const getProductMobileGoodsGetMaterialList = get('/product/mobile/goods/getMaterialList');
export const getProductMobileGoodsGetInnerStatus = get('/product/mobile/goods/getInnerStatus');
/**
 * The examine calls form two pairs, goodsExamine and goodsExamineChange, and the digit 1 or 2 is
 * part of the path.
 */
export const postProductMobileGoodsGoodsExamine1 = post('/product/mobile/goods/goodsExamine1');
export const postProductMobileGoodsGoodsExamine2 = post('/product/mobile/goods/goodsExamine2');
export const postProductMobileGoodsGoodsExamineChange1 = post('/product/mobile/goods/goodsExamineChange1');
export const postProductMobileGoodsGoodsExamineChange2 = post('/product/mobile/goods/goodsExamineChange2');
export const postProductMobileGoodsSubmit = post('/product/mobile/goods/submit');
/**
 * A list lookup sent with post, hence the prefix of its name.
 */
export const postProductMobileGoodsGetGoodsExamineList = post('/product/mobile/goods/getGoodsExamineList');
export const postProductMobileGoodsFreezeOrEnableGoods = post('/product/mobile/goods/freezeOrEnableGoods');
