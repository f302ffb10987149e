import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type RfqParams = {
  AddRfq: object | undefined;
  AddRfqDetail: object | undefined;
  GoodsRfqRecord: object | undefined;
  GoodsRfqRecordDetail: object | undefined;
  AddRfqPreview: object | undefined;
  AuditRfqOne: object | undefined;
  AuditRfqOneAuditDetail: object | undefined;
  AuditRfqOneAuditPreview: object | undefined;
  AuditRfqTwo: object | undefined;
  AuditRfqTwoAuditDetail: object | undefined;
  AuditRfqTwoAuditPreview: object | undefined;
  SubmitRfq: object | undefined;
  SubmitRfqAuditDetail: object | undefined;
  SubmitRfqAuditPreview: object | undefined;
  SubmitRfqAuditPreviewTwo: object | undefined;
  EditRfqOrder: object | undefined;
  EditRfqOrderProduct: object | undefined;
  EditRfqOtherInfo: object | undefined;
  EditRfqSubmitSuccess: object | undefined;
};

export const rfqRoutes: RouteEntry<RfqParams>[] = [
  {code: 'AddRfq', component: UnbuiltPage},
  {code: 'AddRfqDetail', component: UnbuiltPage},
  {code: 'GoodsRfqRecord', component: UnbuiltPage},
  {code: 'GoodsRfqRecordDetail', component: UnbuiltPage},
  {code: 'AddRfqPreview', component: UnbuiltPage},
  {code: 'AuditRfqOne', component: UnbuiltPage},
  {code: 'AuditRfqOneAuditDetail', component: UnbuiltPage},
  {code: 'AuditRfqOneAuditPreview', component: UnbuiltPage},
  {code: 'AuditRfqTwo', component: UnbuiltPage},
  {code: 'AuditRfqTwoAuditDetail', component: UnbuiltPage},
  {code: 'AuditRfqTwoAuditPreview', component: UnbuiltPage},
  {code: 'SubmitRfq', component: UnbuiltPage},
  {code: 'SubmitRfqAuditDetail', component: UnbuiltPage},
  {code: 'SubmitRfqAuditPreview', component: UnbuiltPage},
  {code: 'SubmitRfqAuditPreviewTwo', component: UnbuiltPage},
  {code: 'EditRfqOrder', component: UnbuiltPage},
  {code: 'EditRfqOrderProduct', component: UnbuiltPage},
  {code: 'EditRfqOtherInfo', component: UnbuiltPage},
  {code: 'EditRfqSubmitSuccess', component: UnbuiltPage},
];
