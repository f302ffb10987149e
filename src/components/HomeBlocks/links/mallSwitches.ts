import {PublicApi} from '@/api';
import type {SelfMall} from '@/api/types/mall';
import {CODE_SUCCESS} from '@/services/request';
import {
  SHOP_PROPERTY_BUSINESS,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_TYPE_ENTERPRISE,
} from '@/stores/shopTypes';
import type {Destination} from './destinations';

// The main tabs load the template of whichever mall becomes the current one. When the gateway refuses a mall, its
// message has been shown and the buyer stays where he is.

export const enterpriseMall: Destination = async ({id}, {navigation, stores: {userStore}}) => {
  const {code, data: mall} = await PublicApi.getTemplateShopDetails({id: String(id)});
  if (code !== CODE_SUCCESS || !mall) return;
  return async () => {
    await userStore.setShopAndSite({
      shopId: mall.id,
      shopName: mall.name,
      shopType: mall.type,
      siteId: userStore.shopAndSite?.siteId ?? 1,
      siteName: userStore.shopAndSite?.siteName ?? '',
      property: SHOP_PROPERTY_BUSINESS,
      self: 0,
    });
    navigation.navigate('Home');
  };
};

/** Another mall of the same merchant. */
export const selfMall: Destination = async ({id}, {navigation, stores: {userStore, templateStore}}) => {
  const {code, data: mall} = await PublicApi.getTemplateActivityShopRuleDetails({id: String(id)});
  const {shopAndSite, currentSelfMallInfo: merchant} = userStore;
  if (code !== CODE_SUCCESS || !mall || !shopAndSite) return;
  const {shopId, name: shopName, logoUrl: shopLogo, memberOperate} = mall;
  return async () => {
    templateStore.resetSelfMallDesignConfig();
    await userStore.setShopAndSite(
      {
        shopId,
        shopName,
        shopLogo,
        memberOperate,
        siteId: shopAndSite.siteId,
        siteName: shopAndSite.siteName,
        self: 1,
        property: SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
        shopType: SHOP_TYPE_ENTERPRISE,
      },
      {
        ...merchant,
        ...mall,
        id: shopId,
        shopRuleDetailId: shopId,
        memberId: merchant?.memberId,
      } as SelfMall,
    );
    navigation.navigate('BottomNavigation');
  };
};

/** Shows another client mall on the same page, once its template has come. */
export const clientMall: Destination = async ({id}, {stores: {templateStore}}) => {
  await templateStore.getClientMallDesignConfig(Number(id));
};
