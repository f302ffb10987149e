import {type Goods, goods, goodsByIds, skuIdOf} from '../data/goods';
import {owners} from '../data/owners';
import {brands, type Shop, shopRecord, shops} from '../data/shops';
import {get, page, post, Refusal} from '../route';
import {listPrice} from '../state/prices';

const PAGING = {current: 'id', pageSize: 'id'} as const;
const CITY = {provinceCode: 'id?', cityCode: 'id?'} as const;
const GOODS_AREA = {
  shopId: 'id',
  type: 'id?',
  ...PAGING,
  ...CITY,
  memberId: 'id?',
  categoryId: 'id?',
  customerCategoryId: 'id?',
  idInList: 'ids?',
} as const;
const PICKED_SHOPS = {shopId: 'id', memberShopInGoodsList: 'list', ...CITY} as const;

const HAND_PICKED = 3;
const NEWEST = 2;

export const goodsRoutes = [
  get('/marketing/mobile/activity/goodsAreaAdorn', GOODS_AREA, goodsArea),
  get(
    '/marketing/mobile/activity/chancelGoodsAreaAdorn',
    {...GOODS_AREA, memberId: 'id', memberRoleId: 'id'},
    goodsArea,
  ),
  get('/marketing/adorn/goodsListAdorn', {idInList: 'ids', shopId: 'id', ...PAGING, ...CITY}, fields =>
    page(goodsByIds(fields.idInList).map(goodsRow), fields),
  ),
  post('/template/mobile/memberShopMobile/memberShopInGoodsList', PICKED_SHOPS, ({memberShopInGoodsList}) =>
    memberShopInGoodsList.map(shopWithGoods),
  ),
  post('/template/web/memberShopWeb/memberShopInGoodsListAdorn', PICKED_SHOPS, ({memberShopInGoodsList}) =>
    memberShopInGoodsList.map(shopWithGoods),
  ),
  get('/search/commodity/template/getBrandList', {idInList: 'ids', shopId: 'id', ...PAGING}, fields =>
    page(
      brands.filter(({id}) => fields.idInList.includes(id)),
      fields,
    ),
  ),
  post('/product/commodity/getCommodityByCommoditySkuIdList', {idList: 'ids'}, ({idList}) =>
    goods.filter(({id}) => idList.includes(skuIdOf(id))).map(skuRecord),
  ),
];

type AreaFields = {
  type?: number;
  current: number;
  pageSize: number;
  memberId?: number;
  categoryId?: number;
  customerCategoryId?: number;
  idInList?: number[];
};

/** One page of the goods that an operator lets a template show: by sales, the newest, or picked by hand. */
function goodsArea({type, memberId, categoryId, customerCategoryId, idInList = [], ...paging}: AreaFields) {
  if (type === HAND_PICKED) return page(goodsByIds(idInList).map(goodsRow), paging);
  const category = customerCategoryId ?? categoryId;
  const rows = goodsOf(memberId).filter(entry => !category || entry.categoryIds.includes(category));
  // New goods come from all departments in turn.
  const order = (entry: Goods) => (type === NEWEST ? (entry.id * 797) % 1009 : entry.sold);
  return page(rows.sort((one, other) => order(other) - order(one)).map(goodsRow), paging);
}

/** What a shop, or the owner of a whole mall, sells; without a member everything. */
function goodsOf(memberId?: number): Goods[] {
  const departments = owners.find(owner => owner.memberId === memberId)?.departments;
  return goods.filter(
    entry => !memberId || (departments?.includes(entry.categoryIds[0]) ?? entry.memberId === memberId),
  );
}

/** Goods as lists answer them. Each of the app's lists shows another one of the prices. */
export function goodsRow(entry: Goods) {
  const {kind, categoryIds, ...row} = entry;
  const price = listPrice(entry);
  const preferentialPrice = price < row.price ? price : undefined;
  return {...row, label: row.tagList, price, min: price, preferentialPrice};
}

function shopWithGoods({memberShopId, goodsId}: Record<string, unknown>) {
  const shop = shops.find(({id}) => id === Number(memberShopId)) as Shop;
  if (!shop) throw new Refusal(`店铺 ${memberShopId} 不存在`);
  if (!Array.isArray(goodsId)) throw new Refusal('参数 goodsId 应为编号列表');
  return {...shopRecord(shop), goodsVOList: goodsByIds(goodsId.map(Number)).map(goodsRow)};
}

function skuRecord({id, tagList, kind, categoryIds, ...entry}: Goods) {
  const shop = shops.find(shop => shop.id === entry.storeId) as Shop;
  return {
    ...entry,
    id: skuIdOf(id),
    commodityId: id,
    brandName: shop.brand,
    customerCategoryName: '默认分类',
    isCrossBorder: false,
    isMemberPrice: false,
    isAllArea: true,
    commodityAreaList: [],
    logistics: {deliveryType: 1, carriageType: 1, weight: 1, useTemplate: false},
    storeLogo: shopRecord(shop).logo,
    taxRate: 13,
    attribute: '',
    status: 5,
  };
}
