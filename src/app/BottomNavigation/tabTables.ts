import {formatMessage} from '@/services/text';
import {CUSTOMER_SERVICE_TAB_URL} from '@/settings';
import {
  isChannel,
  SHOP_PROPERTY_BUSINESS,
  SHOP_PROPERTY_CUSTOMER,
  SHOP_TYPE_CHANNEL_POINTS,
  SHOP_TYPE_POINTS,
  type ShopAndSiteRecord,
} from '@/stores/shopTypes';
import type {UserStore} from '@/stores/userStore';
import type {TabParams} from '../routes';
import type {TabPage} from './tabPages';

/** A tab as the operator has set it up in the mall's template. */
export type TemplateTabItem = {
  type: number;
  name: string;
  icon?: string;
  selectIcon?: string;
  defaultIcon?: string;
  /** True hides the tab. */
  status?: boolean | number;
};

type TabKind = [name: keyof TabParams, page: TabPage];
type TabTable = Record<number, TabKind | undefined>;

const ENTERPRISE: TabTable = {
  1: ['Home', 'EnterpriseMallHome'],
  2: ['Classify', 'Classify'],
  3: ['PurchaseOrder', 'Purchase'],
  4: ['Message', 'Message'],
  5: ['Mine', 'Mine'],
  6: ['StockSourcing', 'StocksSourcingIndex'],
  7: ['SoleSourcing', 'SoleSourcingIndex'],
  8: ['IntegralMall', 'IntegralMall'],
  9: ['FindShop', 'FindShop'],
};

const CLIENT: TabTable = {
  1: ['Home', 'ClientMallHome'],
  2: ['Classify', 'Classify'],
  3: ['PurchaseOrder', 'Purchase'],
  4: ['Mine', 'Mine'],
  5: ['Message', 'Message'],
  6: ['IntegralMall', 'IntegralMall'],
  7: ['CustomerService', 'WebViewInfo'],
};

const CHANNEL: TabTable = {
  1: ['Home', 'ChannelMallHome'],
  2: ['CommonClassify', 'CommonClassify'],
  3: ['IntegralMall', 'IntegralMall'],
  4: ['Information', 'Information'],
  5: ['Message', 'Message'],
  6: ['PurchaseOrder', 'Purchase'],
  7: ['Mine', 'Mine'],
};

const SELF_OPERATED: TabTable = {...CHANNEL, 1: ['Home', 'SelfMallHome']};

function tableOf(mall: ShopAndSiteRecord | null): TabTable {
  if (isChannel(mall?.shopType)) return CHANNEL;
  if (!mall || mall.property === SHOP_PROPERTY_BUSINESS) return ENTERPRISE;
  return mall.property === SHOP_PROPERTY_CUSTOMER ? CLIENT : SELF_OPERATED;
}

/** One tab of the bar, ready to be drawn. */
export type Tab = {
  name: keyof TabParams;
  page: TabPage;
  label: string;
  /** Addresses of the operator's icons; without them the tab has the app's own. */
  icon?: string;
  selectedIcon?: string;
  params?: object;
};

function startParams(name: keyof TabParams, user: UserStore): object | undefined {
  if (name === 'Message') return {hasBack: false};
  if (name === 'CommonClassify') {
    return {id: (user.currentMemberSuperChannel ?? user.currentSelfMallInfo)?.memberId};
  }
  if (name === 'CustomerService') {
    return {
      url: CUSTOMER_SERVICE_TAB_URL,
      contents: {title: formatMessage({id: 'router.kefu'})},
      hasLeft: false,
    };
  }
  return undefined;
}

/** The tabs that the template asks for. Kinds that this mall does not know are left out, and so are doubles. */
export function templateTabs(items: TemplateTabItem[], user: UserStore): Tab[] {
  const table = tableOf(user.shopAndSite);
  const tabs: Tab[] = [];
  for (const item of items) {
    const [name, page] = table[Number(item.type)] ?? [];
    if (item.status || !name || !page || tabs.some(tab => tab.name === name)) continue;
    tabs.push({
      name,
      page,
      label: item.name,
      icon: item.icon || item.defaultIcon,
      selectedIcon: item.selectIcon || item.icon || item.defaultIcon,
      params: startParams(name, user),
    });
  }
  return tabs;
}

function homeOf(mall: ShopAndSiteRecord | null): TabPage {
  if (mall?.shopType === SHOP_TYPE_POINTS || mall?.shopType === SHOP_TYPE_CHANNEL_POINTS)
    return 'IntegralMall';
  return tableOf(mall)[1]![1];
}

/** The two tabs of a mall whose template has none, and of every mall while its template loads. */
export const fixedTabs = (mall: ShopAndSiteRecord | null): Tab[] => [
  {name: 'Home', page: homeOf(mall), label: formatMessage({id: 'router.shouye'})},
  {name: 'Mine', page: 'Mine', label: formatMessage({id: 'router.wode'})},
];
