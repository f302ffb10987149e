import {type PageComponent, page} from '@/services/route';
import {rootRoutes} from '../routes';

/** Pages that open over the main tabs and can also stand in one. */
const SHARED_PAGES = [
  'Classify',
  'CommonClassify',
  'Purchase',
  'Message',
  'Mine',
  'Information',
  'IntegralMall',
  'FindShop',
  'StocksSourcingIndex',
  'SoleSourcingIndex',
  'WebViewInfo',
] as const;

const homes = {
  EnterpriseMallHome: page(() => import('@/views/MallHome/EnterpriseMallHome')),
  ClientMallHome: page(() => import('@/views/MallHome/ClientMallHome')),
  ChannelMallHome: page(() => import('@/views/MallHome/ChannelMallHome')),
  SelfMallHome: page(() => import('@/views/MallHome/SelfMallHome')),
};

export type TabPage = keyof typeof homes | (typeof SHARED_PAGES)[number];

const shared = rootRoutes
  .filter(({code}) => (SHARED_PAGES as readonly string[]).includes(code))
  .map(({code, component}) => [code, component]);

/** Every page that a main tab can hold. Its code loads when the tab first opens. */
export const tabPages = {...homes, ...Object.fromEntries(shared)} as Record<TabPage, PageComponent<never>>;
