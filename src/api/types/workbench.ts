import type {Flag} from './common';

/** An entry of the workbench, by its code and its place. */
export type MenuEntry = {code: number; sort: number};

type NamedEntry = MenuEntry & {name: string};

/** A group of the workbench's applications, and which of them the member has shown. */
export type MenuGroup = MenuEntry & {appList: (MenuEntry & {isOpen: Flag})[]};

export type NamedMenuGroup = NamedEntry & {appList: (NamedEntry & {isOpen: Flag})[]};

export type AppChoice = {commonlyUsedAppList: NamedEntry[]; otherUsedAppList: NamedEntry[]};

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
  /** 0 points, 1 Alipay, 2 WeChat, 3 UnionPay, 4 balance, 5 bank transfer, 6 credit, 7 cash on delivery. */
  wayId: number;
  way: string;
};
