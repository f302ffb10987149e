import type {Flag} from './common';

type WorkbenchApp = {code: number; sort: number};

export type MenuGroup<App = WorkbenchApp & {isOpen: Flag}> = {code: number; sort: number; appList: App[]};

export type NamedMenuGroup = MenuGroup<WorkbenchApp & {name: string; isOpen: Flag}> & {name: string};

export type FavouriteApp = WorkbenchApp;

export type AppChoice = Record<'commonlyUsedAppList' | 'otherUsedAppList', (WorkbenchApp & {name: string})[]>;

/** How many documents wait for the member. */
export type OpenWork = {
  commodityInquiryCount: number;
  inquiryQuotationCount: number;
  purchaseOrderCount: number;
  replaceGoodsApplyCount: number;
  returnGoodsApplyCount: number;
  repairGoodsApplyCount: number;
};

/** A way to pay a supplier. */
export type SupplierPayWay = {
  /** 1 online, 2 bank transfer, 3 credit, 4 cash on delivery. */
  payType: number;
  /**
   * 0 points, 1 Alipay, 2 WeChat, 3 UnionPay, 4 balance, 5 bank transfer, 6 credit, 7 cash on delivery.
   */
  wayId: number;
  way: string;
};
