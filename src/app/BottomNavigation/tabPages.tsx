import {page} from '@/services/route';
import {UnbuiltPage} from '../UnbuiltPage';

/** Every page that a main tab can hold. Its code loads when the tab first opens. */
export const tabPages = {
  EnterpriseMallHome: page(() => import('@/views/MallHome/EnterpriseMallHome')),
  ClientMallHome: page(() => import('@/views/MallHome/ClientMallHome')),
  ChannelMallHome: page(() => import('@/views/MallHome/ChannelMallHome')),
  SelfMallHome: page(() => import('@/views/MallHome/SelfMallHome')),
  Classify: UnbuiltPage,
  CommonClassify: UnbuiltPage,
  Purchase: UnbuiltPage,
  Message: UnbuiltPage,
  Mine: UnbuiltPage,
  Information: UnbuiltPage,
  IntegralMall: UnbuiltPage,
  FindShop: UnbuiltPage,
  StocksSourcingIndex: UnbuiltPage,
  SoleSourcingIndex: UnbuiltPage,
  WebViewInfo: page(() => import('@/views/WebPage/WebViewInfo')),
};

export type TabPage = keyof typeof tabPages;
