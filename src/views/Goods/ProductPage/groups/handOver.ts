import type {ActivityTag} from '@/api/types/marketing';
import {ACTIVITY_GROUPPURCHASE_NUMBER} from '@/services/order/activityKinds';
import type {Product} from '../useProductDetail';

/** The activities of an order from this page. The team that the buyer joins stands in that of the group purchase. */
export const groupActivities = (
  {marketingCampaign}: Pick<Product, 'marketingCampaign'>,
  teamId?: number,
): ActivityTag[] =>
  (marketingCampaign?.tagDetailList ?? []).map(({preferentialTagDesc, ...tag}) =>
    teamId && tag.activityType === ACTIVITY_GROUPPURCHASE_NUMBER ? {...tag, recordId: teamId} : tag,
  );

/** What friends are told of a group for the goods on the page. */
export const sharedGoods = ({
  productInfo,
  ids,
  currentSku,
  prices,
}: Pick<Product, 'productInfo' | 'ids' | 'currentSku' | 'prices'>) => ({
  commodityId: ids.commodityId,
  skuId: currentSku.skuId,
  name: productInfo?.name,
  picture: productInfo?.mainPic,
  price: prices.originalPrice,
  groupPrice: prices.activePrive,
});
