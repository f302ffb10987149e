import * as CustomApi from './custom';
import {lazyService} from './lazyService';
import {loaders} from './loaders';

export {CustomApi};
/**
 * The title is for the error about a function that the loaded module lacks; it takes no part in
 * the lookup.
 */
export const MarketingApi = lazyService('MarketingApi', loaders.marketing);
export const TransactionApi = lazyService('TransactionApi', loaders.transaction);
export const ReportApi = lazyService('ReportApi', loaders.report);
export const PayApi = lazyService('PayApi', loaders.pay);
export const SettleApi = lazyService('SettleApi', loaders.settle);
export const AfterSaleApi = lazyService('AfterSaleApi', loaders.afterSale);
export const MemberApi = lazyService('MemberApi', loaders.member);
export const TemplateApi = lazyService('TemplateApi', loaders.template);
export const OrderApi = lazyService('OrderApi', loaders.order);
export const ManageApi = lazyService('ManageApi', loaders.manage);
export const ProductApi = lazyService('ProductApi', loaders.product);
export const SearchApi = lazyService('SearchApi', loaders.search);
export const LogisticsApi = lazyService('LogisticsApi', loaders.logistics);
export const SupportApi = lazyService('SupportApi', loaders.support);

/** The word behind "get" or "post", the first of the path, tells whose function a name is. */
const SERVICES: Record<string, object | undefined> = {
  Marketing: MarketingApi,
  Transaction: TransactionApi,
  Report: ReportApi,
  Pay: PayApi,
  Settle: SettleApi,
  As: AfterSaleApi,
  Member: MemberApi,
  Paas: MemberApi,
  Template: TemplateApi,
  Order: OrderApi,
  Manage: ManageApi,
  Product: ProductApi,
  Warehouse: ProductApi,
  Search: SearchApi,
  Logistics: LogisticsApi,
  Support: SupportApi,
};

/**
 * The type joins the services, but the lookup goes by name: a function whose first word is not a
 * key of SERVICES would pass the type check and still read as undefined.
 */
type AllFunctions = typeof CustomApi &
  typeof MarketingApi &
  typeof TransactionApi &
  typeof ReportApi &
  typeof PayApi &
  typeof SettleApi &
  typeof AfterSaleApi &
  typeof MemberApi &
  typeof TemplateApi &
  typeof OrderApi &
  typeof ManageApi &
  typeof ProductApi &
  typeof SearchApi &
  typeof LogisticsApi &
  typeof SupportApi;

/** The functions of all services, each under its own name, and `uploadFile`. */
export const PublicApi = new Proxy({...CustomApi} as AllFunctions, {
  // For getLogisticsCompanyPage the pattern takes Logistics and stops at the C of Company, which
  // leads to LogisticsApi. A name without such a word, as then, falls to the empty object and
  // reads as undefined, so await doesn't take PublicApi for a promise. String() is needed for
  // symbol keys, on which exec would throw.
  get(own, name) {
    if (name in own) return Reflect.get(own, name);
    const [, service = ''] = /^(?:get|post)([A-Z][a-z]+)/.exec(String(name)) ?? [];
    return Reflect.get(SERVICES[service] ?? {}, name);
  },
});
