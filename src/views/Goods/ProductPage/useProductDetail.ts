import {useEffect, useMemo, useState} from 'react';
import {PublicApi} from '@/api';
import type {CommodityDetail} from '@/api/types/commodity';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {useStockAddress} from './deliveryTo/useStockAddress';
import {PRODUCT_KINDS, type ProductKind} from './kinds';
import {pricesOf} from './prices';
import {
  firstSku,
  NO_SKU,
  normalizeSpecGroups,
  normalizeSpecSkuList,
  picturesOf,
  type SkuRecord,
} from './skus';
import {type GoodsSource, useGoodsSource} from './useGoodsSource';
import {useMarketingCampaign} from './useMarketingCampaign';
import {useSupplierInfo} from './useSupplierInfo';

/*
 * The model behind a product page. `index.tsx` makes it once and hands it as `product` to every part of the page: the
 * goods (`productInfo`), the shown SKU with its quantity (`currentSku`), all its prices (`prices`), its activities and
 * coupons (`marketingCampaign`), and which mall to ask for more (`source`). What differs between the four kinds of pages
 * stands in `kinds.ts`. Each file in `sections` is one part of the page that loads its own rows; the page builds those
 * below the first screen when they come near it.
 */

/** The goods that a page was opened for. */
export type ProductIds = {commodityId: number; skuId?: number; channelMemberId?: number};

/** How the buyer came here: by an activity, or invited by a friend to a team that buys in a mall. */
export type Arrival = {
  /** A number of `services/order/activityKinds`. */
  activityType?: number;
  activityId?: number;
  /** 1 platform, 2 merchant. */
  belongType?: number;
  h5TeamId?: number;
  h5ShopId?: number;
  /** What the tapped card has shown of the goods. */
  card?: {name?: string; picture?: string};
};

export type Product = ReturnType<typeof useProductDetail>;

/** Null for goods that the gateway refuses: they are gone, and another try would not bring them back. */
async function askForGoods(
  {commodityId, skuId}: ProductIds,
  {isStoreGoods, channelMemberId, shopId, shopType}: GoodsSource,
): Promise<ApiReply<CommodityDetail | null>> {
  const options = {headers: {type: shopType, shopId}};
  const bySku = {commoditySkuId: skuId ?? 0};
  const ask = {
    store: () =>
      skuId
        ? PublicApi.getSearchMobileShopStoreGetCommodityDetailBySkuId(bySku, options)
        : PublicApi.getSearchMobileShopStoreGetCommodityDetail({commodityId}, options),
    channel: () =>
      skuId
        ? PublicApi.getSearchMobileShopChannelGetCommodityDetailBySkuId({...bySku, channelMemberId}, options)
        : PublicApi.getSearchMobileShopChannelGetCommodityDetail({commodityId, channelMemberId}, options),
  };
  const reply = await ask[isStoreGoods ? 'store' : 'channel']();
  return reply.code === CODE_SUCCESS ? reply : {...reply, code: CODE_SUCCESS, data: null};
}

/** Call it in an observer: goods and prices follow the user and the mall. */
export function useProductDetail(kind: ProductKind, ids: ProductIds, arrival: Arrival) {
  const {userStore} = useStores();
  const {userInfo} = userStore;
  const settings = PRODUCT_KINDS[kind];
  const source = useGoodsSource(kind, ids.channelMemberId);

  // After a login the goods stay on screen until they are there with the member's conditions.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the gateway answers depends on who asks
  const answer = useLoaded(() => askForGoods(ids, source), [userInfo, ids, source], {keepsOld: true});
  const productInfo = answer.data ?? undefined;

  const entries = productInfo?.unitPricePicList;
  const minOrder = productInfo?.minOrder;
  const skuList = useMemo(
    () => normalizeSpecSkuList(entries, minOrder, settings.ignoresStock),
    [entries, minOrder, settings],
  );
  const groups = useMemo(() => normalizeSpecGroups(entries), [entries]);
  const mainPic = productInfo?.mainPic;
  const banner = useMemo(() => picturesOf(entries, mainPic), [entries, mainPic]);

  // What the buyer has chosen goes before what the activities favour, and that before the cheapest.
  const [chosen, setChosen] = useState<Pick<SkuRecord, 'skuId' | 'quantity'>>();
  const [favouredId, setFavouredId] = useState<number>();
  const currentSku = useMemo(() => {
    const find = (id?: number) => (id ? skuList.find(({skuId}) => skuId === id) : undefined);
    const chosenSku = find(chosen?.skuId);
    if (chosenSku && chosen) return {...chosenSku, quantity: chosen.quantity};
    return find(favouredId) ?? firstSku(skuList, ids.skuId) ?? NO_SKU;
  }, [skuList, chosen, favouredId, ids.skuId]);

  const {isLoading, marketingCampaign, isSeckillOn, setSeckillStatus} = useMarketingCampaign(
    settings.hasActivities ? productInfo : undefined,
    {skuId: currentSku.skuId, source, isGroupPurchasing: kind === 'group'},
  );
  // Only the first answer moves the page to another SKU: two that favour each other would never come to rest.
  const favoured = marketingCampaign?.preferentialSkuId;
  useEffect(() => {
    if (marketingCampaign) setFavouredId(old => old ?? favoured ?? 0);
  }, [marketingCampaign, favoured]);

  const {memberId, memberRoleId} = (productInfo?.isMemberPrice && productInfo) || {};
  const credit = useLoaded(
    () =>
      userInfo && memberId
        ? PublicApi.getMemberManageUpperCreditParamGet({
            parentMemberId: String(memberId),
            parentMemberRoleId: String(memberRoleId),
          })
        : undefined,
    [userInfo, memberId, memberRoleId],
  );
  const parameter = Number(credit.data?.parameter) || 1;
  /** What the vendor charges this member, as 0.9; missing when it is the ordinary price. */
  const vipParameter = parameter === 1 ? undefined : parameter;

  const prices = useMemo(
    () => pricesOf(currentSku, {factor: vipParameter, campaign: marketingCampaign, isSeckillOn}),
    [currentSku, vipParameter, marketingCampaign, isSeckillOn],
  );

  const supplierInfo = useSupplierInfo(productInfo);
  const delivery = useStockAddress(productInfo);

  return {
    kind,
    settings,
    ids,
    arrival,
    source,
    /** On its way, failed, or there; `productInfo` is what it holds. */
    answer,
    productInfo,
    banner,
    skuList,
    groups,
    currentSku,
    setCurrentSku: ({skuId, quantity}: SkuRecord) => setChosen({skuId, quantity}),
    setQuantity: (quantity: number) => setChosen({skuId: currentSku.skuId, quantity}),
    vipParameter,
    prices,
    /** Activities or member price of the shown SKU are on their way: ordered now, it would go without them. */
    isPricing: isLoading || credit.phase === 'loading',
    marketingCampaign,
    isSeckillOn,
    setSeckillStatus,
    /** The vendor's shop; missing where he has none. */
    supplierInfo,
    /** Where the goods are to go, and whether they get there. */
    delivery,
  };
}
