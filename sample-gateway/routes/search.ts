import {allGoods, categories, type Goods, goods} from '../data/goods';
import {owners} from '../data/owners';
import {pointsGoods} from '../data/points';
import {categoriesOf, completions, findGoods, markedName, type Search} from '../data/search';
import {brands} from '../data/shops';
import {get, page, post} from '../route';
import {goodsRow} from './goods';

const POINTS = 3;
const PAGING = {current: 'id', pageSize: 'id'} as const;
const LIST = {
  ...PAGING,
  name: 'text?',
  priceTypeList: 'ids?',
  categoryId: 'id?',
  categoryIdList: 'ids?',
  customerCategoryId: 'id?',
  brandId: 'id?',
  brandIdList: 'ids?',
  min: 'number?',
  max: 'number?',
  orderType: 'id?',
  carriageType: 'id?',
  idInList: 'any?',
  provinceCode: 'id?',
  cityCode: 'id?',
} as const;

type Query = Omit<Search, 'idInList'> & {current: number; pageSize: number; idInList?: unknown};

/** Ids come as a list, or joined with commas. */
const idsOf = (value: unknown) => (value ? String(value).split(',').map(Number) : undefined);

const search = (all: Goods[], {idInList, ...query}: Query) =>
  page(
    findGoods(all, {...query, idInList: idsOf(idInList)}).map(entry => ({
      ...goodsRow(entry),
      name: markedName(entry.name, query.name),
    })),
    query,
  );

const brandsOf = (all: Goods[]) => {
  const ids = new Set(all.map(({brandId}) => brandId));
  return brands.filter(({id}) => ids.has(id));
};

const ofShop = (id?: number) => allGoods.filter(({storeId}) => storeId === id);
/** What the merchant of a self-operated mall, or a channel, sells: all of some departments. A vendor sells his own. */
const ofOwner = (memberId?: number, all = allGoods) => {
  if (!memberId) return all;
  const departments = owners.find(owner => owner.memberId === memberId)?.departments;
  return all.filter(entry => departments?.includes(entry.categoryIds[0]) ?? entry.memberId === memberId);
};

const inCategory = (id: number) => goods.filter(({categoryIds}) => categoryIds.includes(id));

export const searchRoutes = [
  get('/search/shop/common/getCommodityCompletion', {name: 'text?'}, ({name = ''}) =>
    completions(goods, name),
  ),

  post('/search/mobile/shop/enterprise/getCommodityList', LIST, query => search(allGoods, query)),
  get('/search/mobile/shop/enterprise/getCategoryTree', {}, () => categories),
  get('/search/mobile/shop/enterprise/getFirstCategory', {}, () =>
    categories.map(({children, ...category}) => category),
  ),
  get('/search/mobile/shop/enterprise/getBrand', {}, () => brands),
  get(
    '/search/mobile/shop/enterprise/getBrandByFirstCategory',
    {customerCategoryId: 'id'},
    ({customerCategoryId}) => brandsOf(inCategory(customerCategoryId)),
  ),
  post(
    '/search/mobile/shop/enterprise/getCategoryBrand',
    {...PAGING, idList: 'ids', provinceCode: 'id?', cityCode: 'id?'},
    ({idList, ...paging}) =>
      page(
        categories
          .filter(({id}) => idList.includes(id))
          .map(({children, ...category}) => ({
            ...category,
            brandResponseList: brandsOf(inCategory(category.id)),
          })),
        paging,
      ).data,
  ),

  post('/search/mobile/shop/store/getCommodityList', {...LIST, storeId: 'id'}, ({storeId, ...query}) =>
    search(ofShop(storeId), query),
  ),
  get('/search/mobile/shop/store/getCustomerCategoryTree', {storeId: 'id'}, ({storeId}) =>
    categoriesOf(ofShop(storeId)),
  ),
  get('/search/mobile/shop/store/getBrand', {storeId: 'id'}, ({storeId}) => brandsOf(ofShop(storeId))),

  post('/search/mobile/shop/self/getCommodityList', {...LIST, memberId: 'id?'}, ({memberId, ...query}) =>
    search(ofOwner(memberId), query),
  ),
  get('/search/mobile/shop/self/getCustomerCategoryTree', {memberId: 'id'}, ({memberId}) =>
    categoriesOf(ofOwner(memberId)),
  ),
  get('/search/mobile/shop/self/getBrand', {memberId: 'id'}, ({memberId}) => brandsOf(ofOwner(memberId))),

  post(
    '/search/mobile/shop/channel/getCommodityList',
    {...LIST, channelMemberId: 'id?'},
    ({channelMemberId, ...query}) =>
      search(ofOwner(channelMemberId, query.priceTypeList?.includes(POINTS) ? pointsGoods : allGoods), query),
  ),
  get('/search/mobile/shop/channel/getCustomerCategoryTree', {channelMemberId: 'id'}, ({channelMemberId}) =>
    categoriesOf(ofOwner(channelMemberId)),
  ),
  get('/search/mobile/shop/channel/getBrand', {channelMemberId: 'id'}, ({channelMemberId}) =>
    brandsOf(ofOwner(channelMemberId)),
  ),

  get('/search/mobile/shop/score/getCategoryTree', {}, () => categoriesOf(pointsGoods)),
  post(
    '/search/mobile/shop/score/getCommodityList',
    {...LIST, storeId: 'id?', channelMemberId: 'id?'},
    ({storeId, channelMemberId, ...query}) =>
      search(
        pointsGoods.filter(entry => !storeId || entry.storeId === storeId),
        query,
      ),
  ),
];
