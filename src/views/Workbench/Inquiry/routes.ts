import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type InquiryParams = {
  InquiryListLayout: object | undefined;
  InquiryQuotationList: object | undefined;
  InquiryDetailLayout: object | undefined;
  InquiryQuotationDetail: object | undefined;
};

export const inquiryRoutes: RouteEntry<InquiryParams>[] = [
  {code: 'InquiryListLayout', component: UnbuiltPage},
  {code: 'InquiryQuotationList', component: UnbuiltPage},
  {code: 'InquiryDetailLayout', component: UnbuiltPage},
  {code: 'InquiryQuotationDetail', component: UnbuiltPage},
];
