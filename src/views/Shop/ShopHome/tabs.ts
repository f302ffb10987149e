import type {Digits} from '@/api/types/common';
import type {ShopHome} from '@/api/types/mall';
import type {TemplateTab} from '@/api/types/template';
import {formatMessage} from '@/services/text';
import type {ShopTabParams} from '../routes';

/** The pages that can be tabs, by the type that a template gives them. Those that are route codes are also links. */
const TAB_NAMES = {
  1: 'ShopIndex',
  2: 'CommodityList',
  3: 'ShopClassify',
  4: 'ShopPointExchange',
  5: 'ShopApply',
  6: 'ShopAbout',
} as const;

export type ShopTabName = (typeof TAB_NAMES)[keyof typeof TAB_NAMES] | 'ShopMember';

export type ShopTab = {
  name: ShopTabName;
  label: string;
  /** Addresses of the shop's own icons; the fixed tabs have the app's. */
  icon?: string;
  selectedIcon?: string;
};

const fixedTabs = (): ShopTab[] => [
  {name: 'ShopIndex', label: formatMessage({id: 'router.shouye'})},
  {name: 'ShopMember', label: formatMessage({id: 'router.dianpuhuiyuan'})},
];

/** The tabs that a shop has set up, in its order; two fixed ones while it has none. */
export function shopTabs(items: TemplateTab[] | null | undefined): ShopTab[] {
  const tabs: ShopTab[] = [];
  for (const {type, status, name: label, icon, selectIcon, defaultIcon} of items ?? []) {
    const name = TAB_NAMES[Number(type) as keyof typeof TAB_NAMES];
    if (status || !name || tabs.some(tab => tab.name === name)) continue;
    tabs.push({name, label, icon: icon || defaultIcon, selectedIcon: selectIcon || icon || defaultIcon});
  }
  return tabs.length ? tabs : fixedTabs();
}

/** What each tab is told of the shop. Whoever opens a channel's shop may know it by its member or by its own id. */
export const tabParams = (
  opened: Digits,
  shop: ShopHome | null | undefined,
  isByMember: boolean,
): ShopTabParams => {
  const shopId = shop?.id ?? opened;
  return {
    shopId,
    storeId: shopId,
    // The owner of goods and categories.
    id: (isByMember && shop?.memberId) || shopId,
    type: 'shop',
    ...(shop && {
      shopInfo: shop,
      logo: shop.logo,
      memberId: shop.memberId,
      memberRoleId: shop.roleId,
      memberName: shop.name || shop.memberName,
    }),
  };
};
