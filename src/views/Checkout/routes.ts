import type {PurchaseOrderForm, Vendor} from '@/api/types/order';
import {page, type RouteEntry} from '@/services/route';

/** When the goods are wanted, how they are to be packed, and what else the buyer asks for. */
export type OtherInfo = Pick<PurchaseOrderForm, 'deliveryTime' | 'pageRequire' | 'restsRequire'>;

export type CheckoutParams = {
  /** The goods to order lie in `shopMessageStore` of the purchase-order store. */
  ConfirmOrder: undefined;
  /** The vendor whose pickup places are listed, and the place that is chosen so far. */
  SelfMention: {vendorMember: Vendor; id?: number};
  /** The `order` tells for which one it is. */
  FillOtherInfo: {order?: string; getOtherInfo?: (info: OtherInfo) => void};
};

export const checkoutRoutes: RouteEntry<CheckoutParams>[] = [
  {code: 'ConfirmOrder', component: page(() => import('./ConfirmOrder'))},
  {code: 'SelfMention', component: page(() => import('./SelfMention')), needs: ['vendorMember']},
  {code: 'FillOtherInfo', component: page(() => import('./FillOtherInfo'))},
];
