import {get, post} from '../endpoint';

export const getManageShopOpenMro = get('/manage/shop/openMro');
export const getManageShopEnableAllShopList = get('/manage/shop/enableAllShopList');
export const getManageShopShopInfo = get('/manage/shop/shopInfo');
export const getManageShopListAdorn = get('/manage/shop/listAdorn');
export const getManageShopListEnterpriseShopBySite = get('/manage/shop/listEnterpriseShopBySite');
export const getManageShopAll = get('/manage/shop/all');
export const getManageShopDetails = get('/manage/shop/details');
export const getManageShopFindShopsByEnvironment = get('/manage/shop/findShopsByEnvironment');
export const getManageShopFindAllByShopTypeAndEnvironment = get(
  '/manage/shop/findAllByShopTypeAndEnvironment',
);
export const getManageShopAllByShopType = get('/manage/shop/all/by/shop/type');
export const getManageShopFindByMemberType = get('/manage/shop/findByMemberType');
export const getManageShopListShopByReq = get('/manage/shop/listShopByReq');
export const getManageShopFindShopsBySiteIdAndEnvironment = get(
  '/manage/shop/findShopsBySiteIdAndEnvironment',
);
export const getManageShopFindByDoorType = get('/manage/shop/findByDoorType');
export const getManageShopFindShopsByShopType = get('/manage/shop/findShopsByShopType');
export const postManageShopEditShopInfo = post('/manage/shop/editShopInfo');
export const postManageShopByIdList = post('/manage/shop/byIdList');
