import type {InquiryProduct, InquiryTerms} from '@/api/types/inquiry';
import {page, type RouteEntry} from '@/services/route';
import type {DocumentParams} from '../documentParams';

/** The steps of a request for quotation, each by the code of the list of requests that wait for it. */
export type RfqStep = 'AddRfq' | 'AuditRfqOne' | 'AuditRfqTwo' | 'SubmitRfq';

type AuditedStep = Exclude<RfqStep, 'AddRfq'>;

/** Goods of a request that is being written; lines that the buyer has unticked stay, to be ticked again. */
export type RfqLine = InquiryProduct & {isDeleted?: boolean};

export type RfqParams = Record<RfqStep, undefined> &
  Record<`${AuditedStep}AuditDetail` | 'AddRfqDetail', DocumentParams> &
  Record<`${AuditedStep}AuditPreview` | 'AddRfqPreview' | 'GoodsRfqRecordDetail', DocumentParams> & {
    GoodsRfqRecord: undefined;
    /** Shows how far the request has come. */
    SubmitRfqAuditPreviewTwo: {id: number};
    /** Without an `id` it writes a new request, from the draft that the goods page has stored. */
    EditRfqOrder: Partial<DocumentParams> | undefined;
    /** The lines to change are those stored under `EDIT_INQUIRY_PRODUCT`; all of them go back. */
    EditRfqOrderProduct: {onConfirm?: (lines: RfqLine[]) => void};
    /** The `request` tells for which one they are. */
    EditRfqOtherInfo: {
      request?: number | string;
      other: InquiryTerms;
      getOtherInputText?: (terms: InquiryTerms) => void;
    };
    EditRfqSubmitSuccess: {id: number};
  };

const worklist = page(() => import('./RfqWorklist'));
const auditDetail = page(() => import('./AuditDetail'));
const preview = page(() => import('./RfqPreview'));

/** No page of the app opens `SubmitRfqAuditPreviewTwo`. */
export const rfqRoutes: RouteEntry<RfqParams>[] = [
  {code: 'AddRfq', component: worklist},
  {code: 'AddRfqDetail', component: auditDetail, needs: ['id']},
  {code: 'GoodsRfqRecord', component: page(() => import('./RfqRecords'))},
  {code: 'GoodsRfqRecordDetail', component: preview, needs: ['id']},
  {code: 'AddRfqPreview', component: preview, needs: ['id']},
  {code: 'AuditRfqOne', component: worklist},
  {code: 'AuditRfqOneAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'AuditRfqOneAuditPreview', component: preview, needs: ['id']},
  {code: 'AuditRfqTwo', component: worklist},
  {code: 'AuditRfqTwoAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'AuditRfqTwoAuditPreview', component: preview, needs: ['id']},
  {code: 'SubmitRfq', component: worklist},
  {code: 'SubmitRfqAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'SubmitRfqAuditPreview', component: preview, needs: ['id']},
  {code: 'SubmitRfqAuditPreviewTwo', component: page(() => import('./RfqStatus')), needs: ['id']},
  {code: 'EditRfqOrder', component: page(() => import('./EditRfqOrder'))},
  {code: 'EditRfqOrderProduct', component: page(() => import('./EditRfqOrderProduct'))},
  {code: 'EditRfqOtherInfo', component: page(() => import('./EditRfqOtherInfo'))},
  {code: 'EditRfqSubmitSuccess', component: page(() => import('./EditRfqSubmitSuccess')), needs: ['id']},
];
