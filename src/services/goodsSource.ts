import {PublicApi} from '@/api';
import type {Brand, Category, Commodity, CommoditySearch} from '@/api/types/commodity';
import type {Digits, Page} from '@/api/types/common';
import {
  channelLayout,
  isChannel,
  type SellerLayout,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_TYPE_CHANNEL,
  SHOP_TYPE_CHANNEL_OWNED,
  SHOP_TYPE_ENTERPRISE,
  type ShopAndSiteRecord,
} from '@/stores/shopTypes';
import type {ApiReply, CallOptions} from './request';

/** Where goods are searched for: in the whole mall, or with one owner. Each has its own categories and brands. */
export type GoodsSource = {
  /** The owner sorts his goods into categories of his own; otherwise they are the platform's. */
  hasOwnCategories: boolean;
  findGoods(search: CommoditySearch): Promise<ApiReply<Page<Commodity>>>;
  loadCategories(options?: CallOptions): Promise<ApiReply<Category[]>>;
  loadBrands(): Promise<ApiReply<Brand[]>>;
};

/** How the shops of a mall are asked for goods. Malls for points have none to be bought. */
export function sellerOf(mall: ShopAndSiteRecord | null | undefined): SellerLayout | undefined {
  if (isChannel(mall?.shopType)) return channelLayout(mall?.shopType);
  if (mall?.shopType !== SHOP_TYPE_ENTERPRISE) return undefined;
  return mall.property >= SHOP_PROPERTY_BUSINESS_SELF_SUPPORT ? 'own' : 'shop';
}

/** Whether a mall goes by the members that own its shops when it is asked for goods, not by the shops. */
export const goesByMembers = (mall: ShopAndSiteRecord | null | undefined) =>
  ![undefined, 'shop'].includes(sellerOf(mall));

/** All goods of the current mall. */
export const MALL_GOODS: GoodsSource = {
  hasOwnCategories: false,
  findGoods: search => PublicApi.postSearchMobileShopEnterpriseGetCommodityList(search),
  loadCategories: options => PublicApi.getSearchMobileShopEnterpriseGetCategoryTree({}, options),
  loadBrands: () => PublicApi.getSearchMobileShopEnterpriseGetBrand(),
};

/**
 * The goods of one owner. `id` is a shop's own id for the kind "shop", a member's for all others. Of an unknown kind, or
 * without an id, there is nothing to ask.
 */
export function goodsOf(seller: SellerLayout | undefined, id: Digits | undefined): GoodsSource | undefined {
  if (!id) return undefined;
  switch (seller) {
    case 'shop':
      return {
        hasOwnCategories: true,
        findGoods: search => PublicApi.postSearchMobileShopStoreGetCommodityList({...search, storeId: id}),
        loadCategories: options =>
          PublicApi.getSearchMobileShopStoreGetCustomerCategoryTree({storeId: id}, options),
        loadBrands: () => PublicApi.getSearchMobileShopStoreGetBrand({storeId: id}),
      };
    case 'own':
      return {
        hasOwnCategories: true,
        findGoods: search => PublicApi.postSearchMobileShopSelfGetCommodityList({...search, memberId: id}),
        loadCategories: options =>
          PublicApi.getSearchMobileShopSelfGetCustomerCategoryTree({memberId: id}, options),
        loadBrands: () => PublicApi.getSearchMobileShopSelfGetBrand({memberId: id}),
      };
    case 'channel':
    case 'ichannel': {
      const owner = {channelMemberId: id};
      const type = seller === 'channel' ? SHOP_TYPE_CHANNEL : SHOP_TYPE_CHANNEL_OWNED;
      return {
        hasOwnCategories: true,
        findGoods: search =>
          PublicApi.postSearchMobileShopChannelGetCommodityList({...search, ...owner}, {headers: {type}}),
        loadCategories: options =>
          PublicApi.getSearchMobileShopChannelGetCustomerCategoryTree(owner, options),
        loadBrands: () => PublicApi.getSearchMobileShopChannelGetBrand(owner),
      };
    }
    default:
      return undefined;
  }
}
