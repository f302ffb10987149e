import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {CityFilter} from '@/api/types/area';
import type {Brand, Category, Commodity} from '@/api/types/commodity';
import type {Digits, Paging} from '@/api/types/common';
import type {ShopWithChosenGoods} from '@/api/types/mall';
import type {ShowCaseEntry} from '@/api/types/template';
import {ShopItem} from '@/components/ShopItem';
import type {ApiReply} from '@/services/request';
import type {ListAnswer} from '@/services/usePagedList';
import {CategoryBrands} from './CategoryBrands';
import {GoodsCard} from './GoodsCard';

type Ids = ShowCaseEntry['id'];
type Query = Paging & CityFilter;

/** What an entry of the showcase leads to. */
type Showcase<Row> = {
  /** Nothing where there is nothing to ask for. */
  ask: (ids: Ids, query: Query, shopId?: number) => Promise<ApiReply<ListAnswer<Row>>> | undefined;
  row: (item: Row) => ReactNode;
  columns?: number;
};

const listOf = (ids: Ids) => (Array.isArray(ids) ? ids : ids ? [ids] : []);
const numbersOf = (ids: Ids) => (listOf(ids) as Digits[]).map(Number);
const POINTS = 3;

const goods: Showcase<Commodity> = {
  ask(ids, query, shopId) {
    const idInList = numbersOf(ids).join();
    return idInList ? PublicApi.getMarketingAdornGoodsListAdorn({...query, idInList, shopId}) : undefined;
  },
  row: item => <GoodsCard goods={item} />,
};

const pointsGoods: Showcase<Commodity> = {
  ask: (ids, query) =>
    PublicApi.postSearchCommodityTemplateSearchCommodityList({
      ...query,
      idInList: numbersOf(ids),
      priceTypeList: [POINTS],
    }),
  row: item => <GoodsCard isTile goods={item} />,
  columns: 2,
};

const shops: Showcase<ShopWithChosenGoods> = {
  ask: (ids, query, shopId) =>
    PublicApi.postTemplateMobileMemberShopMobileMemberShopInGoodsList({
      ...query,
      shopId,
      memberShopInGoodsList: (listOf(ids) as {shopId: number; goodsId: number[]}[]).map(chosen => ({
        memberShopId: chosen.shopId,
        goodsId: chosen.goodsId,
      })),
    }),
  row: ({goodsVOList, ...shop}) => <ShopItem {...shop} productList={goodsVOList} />,
};

type CategoryWithBrands = Category & {brandResponseList: Brand[]};

/** Whether the gateway pages these is up to it: a page without a new category is the last one. */
function brands(): Showcase<CategoryWithBrands> {
  const known = new Set<number>();
  return {
    async ask(ids, query) {
      const reply = await PublicApi.postSearchMobileShopEnterpriseGetCategoryBrand({
        ...query,
        idList: numbersOf(ids),
      });
      if (Number(query.current) === 1) known.clear();
      const fresh = (reply.data ?? []).filter(({id}) => !known.has(id));
      for (const {id} of fresh) known.add(id);
      return {...reply, data: {data: fresh}};
    },
    row: category => <CategoryBrands category={category} />,
  };
}

/** The list behind an entry of each type; there is none behind an unknown one. */
export function showcaseOf(type: Digits | undefined): Showcase<unknown> | undefined {
  switch (Number(type)) {
    case 1:
      return goods as Showcase<unknown>;
    case 3:
      return pointsGoods as Showcase<unknown>;
    case 4:
      return shops as Showcase<unknown>;
    case 6:
      return brands() as Showcase<unknown>;
    default:
      return undefined;
  }
}
