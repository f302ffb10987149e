import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type CheckoutParams = {
  ConfirmOrder: object | undefined;
  SelfMention: object | undefined;
  FillOtherInfo: object | undefined;
};

export const checkoutRoutes: RouteEntry<CheckoutParams>[] = [
  {code: 'ConfirmOrder', component: UnbuiltPage},
  {code: 'SelfMention', component: UnbuiltPage},
  {code: 'FillOtherInfo', component: UnbuiltPage},
];
