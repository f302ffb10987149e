import {useCallback, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {RecommendationRow} from '@/api/types/mall';
import type {BrandGroup, RecommendationShop, RecommendationTab} from '@/api/types/template';
import {MOST_GOODS, PICKED} from '@/components/SuggestedGoods/goodsArea';
import {CODE_SUCCESS} from '@/services/request';
import {useStores} from '@/stores';

type Place = {shopId?: number; provinceCode?: string; cityCode?: string};
type Load = (tab: RecommendationTab, place: Place) => Promise<RecommendationRow[]>;

const loadGoods: Load = async ({manageWay, num, selectIds = []}, place) => {
  const isPicked = manageWay === PICKED;
  if (!manageWay || (isPicked && !selectIds.length)) return [];
  const {code, data} = await (isPicked
    ? PublicApi.getMarketingAdornGoodsListAdorn({
        idInList: selectIds.join(','),
        current: 1,
        pageSize: MOST_GOODS,
        ...place,
      })
    : PublicApi.getMarketingMobileActivityGoodsAreaAdorn({
        type: manageWay,
        current: 1,
        pageSize: Number(num) || MOST_GOODS,
        ...place,
      }));
  return ((code === CODE_SUCCESS && data?.data) || []).map(goods => ({...goods, dataType: 1}));
};

const loadShops: Load = async (tab, place) => {
  const chosen = (tab.details ?? []) as RecommendationShop[];
  if (!chosen.length) return [];
  const {code, data} = await PublicApi.postTemplateWebMemberShopWebMemberShopInGoodsListAdorn({
    memberShopInGoodsList: chosen.map(({shopId, productIds}) => ({
      memberShopId: shopId,
      goodsId: productIds,
    })),
    ...place,
  });
  return ((code === CODE_SUCCESS && data) || []).map(shop => ({
    ...shop,
    productList: shop.goodsVOList ?? [],
    productIds: (shop.goodsVOList ?? []).map(({id}) => id),
    dataType: 2,
  }));
};

const loadBrands: Load = async (tab, {shopId}) => {
  const groups = (tab.details ?? []) as BrandGroup[];
  const idInList = groups.flatMap(({brandIds}) => brandIds ?? []);
  if (!idInList.length) return [];
  const query = {idInList, shopId, current: 1, pageSize: 100};
  const {code, data} = await PublicApi.getSearchCommodityTemplateGetBrandList(query);
  if (code !== CODE_SUCCESS) return [];
  return groups.map(group => ({
    ...group,
    brandList: (data?.data ?? []).filter(({id}) => group.brandIds?.includes(id)),
    dataType: 3,
  }));
};

const loadNews: Load = async ({id: idInList = []}, {shopId}) => {
  if (!idInList.length) return [];
  const query = {idInList, shopId, current: 1, pageSize: 50};
  const {code, data} = await PublicApi.getManageContentInformationListAdorn(query);
  return ((code === CODE_SUCCESS && data?.data) || []).map(news => ({...news, dataType: 4}));
};

const LOADS: Record<number, Load | undefined> = {1: loadGoods, 2: loadShops, 3: loadBrands, 4: loadNews};

/**
 * The rows of the chosen recommendation tab. The former tab's rows stay until the new ones are there, and a lost
 * connection leaves them; of several tabs asked for, the last one chosen wins. Before the first answer there are none.
 */
export function useRecommendations() {
  const {userStore, locationStore} = useStores();
  const [rows, setRows] = useState<RecommendationRow[]>();
  const latest = useRef(0);

  const choose = useCallback(
    async (tab: RecommendationTab) => {
      const number = ++latest.current;
      const {provinceCode, cityCode} = locationStore.currentCity ?? {};
      const place = {shopId: userStore.shopAndSite?.shopId, provinceCode, cityCode};
      const load = LOADS[tab.type ?? 0];
      const next = load ? await load(tab, place).catch(() => null) : [];
      if (number === latest.current) setRows(shown => next ?? shown ?? []);
    },
    [locationStore, userStore],
  );

  return {rows, choose};
}
