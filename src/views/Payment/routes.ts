import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type PaymentParams = {
  PayOrder: object | undefined;
  OfflineTransfer: object | undefined;
  WorkbenchPayOrder: object | undefined;
  PayInfo: object | undefined;
  FillPayInfo: object | undefined;
  WorkbenchFillPayInfo: object | undefined;
  PayWebView: object | undefined;
  SubmitSuccess: object | undefined;
};

export const paymentRoutes: RouteEntry<PaymentParams>[] = [
  {code: 'PayOrder', component: UnbuiltPage},
  {code: 'OfflineTransfer', component: UnbuiltPage},
  {code: 'WorkbenchPayOrder', component: UnbuiltPage},
  {code: 'PayInfo', component: UnbuiltPage},
  {code: 'FillPayInfo', component: UnbuiltPage},
  {code: 'WorkbenchFillPayInfo', component: UnbuiltPage},
  {code: 'PayWebView', component: UnbuiltPage},
  {code: 'SubmitSuccess', component: UnbuiltPage},
];
