/*
 * Binds the material group calls: the tree and a single detail go through get, while delete, save
 * and a change of parent go through post.
 */
import {get, post} from '../endpoint';

export const getProductMaterialGroupTree = get('/product/materialGroup/tree');
export const getProductMaterialGroupDetail = get('/product/materialGroup/detail');
export const postProductMaterialGroupDelete = post('/product/materialGroup/delete');
export const postProductMaterialGroupSaveOrUpdate = post('/product/materialGroup/saveOrUpdate');
export const postProductMaterialGroupChangeParent = post('/product/materialGroup/changeParent');
