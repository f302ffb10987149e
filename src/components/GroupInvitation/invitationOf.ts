import type {ShareInfo} from '@/components/ShareButton';
import {formatMessage} from '@/services/text';
import {H5_LINK} from '@/settings';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';

type Invitation = {
  commodityId: number | string | undefined;
  skuId: number | string | undefined;
  name?: string;
  picture?: string;
  /** What the goods cost alone, and in the group. */
  price: number | string | undefined;
  groupPrice: number | string | undefined;
  teamId?: number;
  /** So many buyers make the group. */
  teamNum: number;
  mall: Pick<ShopAndSiteRecord, 'shopId' | 'shopType'> | null;
};

/** The web page that leads friends to a group. The app's own scanner reads its address, too. */
export function invitationOf(invitation: Invitation): ShareInfo {
  const {commodityId, skuId, name, picture, price, groupPrice, teamId, teamNum, mall} = invitation;
  const query = Object.entries({
    commodityId,
    teamId,
    shopId: mall?.shopId,
    shopType: mall?.shopType,
    skuId,
  });
  return {
    webpageUrl: `${H5_LINK}?${query.map(([name, value]) => `${name}=${value}`).join('&')}`,
    title: formatMessage({id: 'stockSellStorage.shareTitle', price, num: teamNum, groupPrice}),
    description: name,
    thumbImageUrl: picture,
  };
}
