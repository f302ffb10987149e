import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type PurchaseListParams = {
  Purchase: object | undefined;
};

export const purchaseListRoutes: RouteEntry<PurchaseListParams>[] = [
  {code: 'Purchase', component: UnbuiltPage},
];
