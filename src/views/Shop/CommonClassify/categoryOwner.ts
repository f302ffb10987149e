import {
  isWithinChannel,
  type SellerLayout,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_TYPE_CHANNEL_POINTS,
  type ShopAndSiteRecord,
} from '@/stores/shopTypes';

type CategoryOwner = {
  /** Whose categories are asked for; nobody's without a mall. */
  owner?: SellerLayout;
  /** What the search for a category's goods is opened as. */
  searchType: SellerLayout;
};

/** Who sorts the goods of a mall into categories: its shops, its merchants, or the channel. */
export function categoryOwnerOf(mall: ShopAndSiteRecord | null): CategoryOwner {
  if (!mall) return {searchType: 'shop'};
  if (isWithinChannel(mall.shopType)) {
    const isForPoints = mall.shopType === SHOP_TYPE_CHANNEL_POINTS;
    return {owner: 'channel', searchType: isForPoints ? 'shop' : 'channel'};
  }
  const owner = mall.property >= SHOP_PROPERTY_BUSINESS_SELF_SUPPORT ? 'own' : 'shop';
  return {owner, searchType: owner};
}
