import type {ActivityTag} from '@/api/types/marketing';
import type {ShareInfo} from '@/components/ShareButton';
import {formatMessage} from '@/services/text';
import {H5_LINK} from '@/settings';
import {ACTIVITY_GROUPPURCHASE_NUMBER} from '@/stores/activityKinds';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';
import type {Product} from '../useProductDetail';

/** The activities of an order from this page. The team that the buyer joins stands in that of the group purchase. */
export const groupActivities = (
  {marketingCampaign}: Pick<Product, 'marketingCampaign'>,
  teamId?: number,
): ActivityTag[] =>
  (marketingCampaign?.tagDetailList ?? []).map(({preferentialTagDesc, ...tag}) =>
    teamId && tag.activityType === ACTIVITY_GROUPPURCHASE_NUMBER ? {...tag, recordId: teamId} : tag,
  );

type Invitation = {
  teamId?: number;
  teamNum: number;
  mall: Pick<ShopAndSiteRecord, 'shopId' | 'shopType'> | null;
};

/** The web page that leads friends to a team. The app's own scanner reads its address, too. */
export function invitationOf(
  {productInfo, ids, currentSku, prices}: Pick<Product, 'productInfo' | 'ids' | 'currentSku' | 'prices'>,
  {teamId, teamNum, mall}: Invitation,
): ShareInfo {
  const query = Object.entries({
    commodityId: ids.commodityId,
    teamId,
    shopId: mall?.shopId,
    shopType: mall?.shopType,
    skuId: currentSku.skuId,
  });
  return {
    webpageUrl: `${H5_LINK}?${query.map(([name, value]) => `${name}=${value}`).join('&')}`,
    title: formatMessage({
      id: 'stockSellStorage.shareTitle',
      price: prices.originalPrice,
      num: teamNum,
      groupPrice: prices.activePrive,
    }),
    description: productInfo?.name,
    thumbImageUrl: productInfo?.mainPic,
  };
}
