import {useState} from 'react';
import {PublicApi} from '@/api';
import type {CommodityDetail} from '@/api/types/commodity';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {campaignOf} from './campaign';
import type {GoodsSource} from './useGoodsSource';

/** Before the window of a flash sale, in it, or after the whole activity. */
export type SeckillStatus = 'wait' | 'active' | 'end';

type Options = {skuId: number; source: GoodsSource; isGroupPurchasing: boolean};

/** The activities and coupons of the shown SKU. Only members have them; those of another SKU go at once. */
export function useMarketingCampaign(
  goods: CommodityDetail | undefined,
  {skuId, source: {shopId, commodityType}, isGroupPurchasing}: Options,
) {
  const {userInfo} = useStores().userStore;
  const [seckillStatus, setSeckillStatus] = useState<SeckillStatus>('wait');

  const {data: marketingCampaign, phase} = useLoaded(
    () => {
      if (!userInfo || !goods) return undefined;
      return PublicApi.postMarketingMobileActivityGoodsDetailTag({
        shopId,
        categoryId: goods.customerCategory?.id,
        brandId: goods.brand?.id,
        productId: goods.id,
        memberId: goods.memberId,
        roleId: goods.memberRoleId,
        skuId: skuId || undefined,
        // A group price is for those who buy in a group.
        filterGroup: !isGroupPurchasing,
        commodityType,
      }).then(reply => ({...reply, data: campaignOf(reply.data, reply.time)}));
    },
    [userInfo, goods, skuId, shopId, commodityType, isGroupPurchasing],
    // An activity may have ended while the phone lay asleep.
    {refreshOnReturn: true},
  );

  return {
    marketingCampaign,
    isLoading: phase === 'loading',
    /** The flash price holds now. */
    isSeckillOn:
      seckillStatus === 'active' &&
      Boolean(marketingCampaign?.seckillStartTime && marketingCampaign.preferentialPrice),
    setSeckillStatus,
  };
}
