import {PublicApi} from '@/api';
import type {InquiryRow} from '@/api/types/inquiry';
import {byKeyword, type RowButton, type WorklistSettings} from '@/components/Worklist';
import type {TextId} from '@/services/text';
import {badgeIn, timeText} from '../../document';
import {TimeLeft} from '../../quotes/TimeLeft';
import {WaitingCard} from '../../quotes/WaitingCard';
import {INTERIOR_STATE} from '../rfqStates';
import type {RfqStep} from '../routes';

type Step = Pick<WorklistSettings<InquiryRow>, 'title' | 'ask' | 'buttons'> & {
  preview: 'AddRfqPreview' | `${Exclude<RfqStep, 'AddRfq'>}AuditPreview`;
};

/** Only a request that has never been submitted can be submitted or deleted. */
const isNew = ({interiorState}: InquiryRow) => interiorState === 1;

/** The page on which a request is changed, or taken to its next step. */
const onPage =
  (name: 'EditRfqOrder' | 'AddRfqDetail' | `${Exclude<RfqStep, 'AddRfq'>}AuditDetail`) =>
  ({id}: InquiryRow, refresh: () => void) => ({name, params: {id, refresh}});

const remove: RowButton<InquiryRow> = {
  label: 'workbench.shanchu',
  when: row => isNew(row) && row.externalState === 1,
  title: 'workbench.shanchu',
  confirm: 'workbench.shanchu',
  question: 'workbench.shanchushujuhou',
  success: 'workbench.shanchuchenggong!',
  send: ({id}) => PublicApi.postTransactionMobileInquiryListDelete({id}),
};

const STEPS: Record<RfqStep, Step> = {
  AddRfq: {
    title: 'workbench.AddRfq',
    ask: byKeyword(PublicApi.getOrderMobileInquiryList),
    buttons: [
      remove,
      {label: 'workbench.xiugai', opens: onPage('EditRfqOrder')},
      {label: 'workbench.tijiaoshenhe', when: isNew, isMain: true, opens: onPage('AddRfqDetail')},
    ],
    preview: 'AddRfqPreview',
  },
  AuditRfqOne: {
    title: 'workbench.daishenhexunjia',
    ask: byKeyword(PublicApi.getTransactionMobileInquiryToAuditList),
    buttons: [{label: 'workbench.shenhe', isMain: true, opens: onPage('AuditRfqOneAuditDetail')}],
    preview: 'AuditRfqOneAuditPreview',
  },
  AuditRfqTwo: {
    title: 'workbench.daishenhexunjia2',
    ask: byKeyword(PublicApi.getTransactionMobileInquiryToAuditListTwo),
    buttons: [{label: 'workbench.approve', isMain: true, opens: onPage('AuditRfqTwoAuditDetail')}],
    preview: 'AuditRfqTwoAuditPreview',
  },
  SubmitRfq: {
    title: 'workbench.SubmitRfq',
    ask: byKeyword(PublicApi.getOrderMobileSubmitInquirySheetList),
    buttons: [{label: 'workbench.tijiao', isMain: true, opens: onPage('SubmitRfqAuditDetail')}],
    preview: 'SubmitRfqAuditPreview',
  },
};

const codes = Object.keys(STEPS) as RfqStep[];
const siblings = codes.map(path => ({path, name: `workbench.${path}` as TextId}));

const settingsOf = (code: RfqStep): WorklistSettings<InquiryRow> => {
  const {preview, ...step} = STEPS[code];
  return {
    ...step,
    code,
    siblings,
    searchHint: 'workbench.xunjiadanhao/',
    card: ({details, quotationAsTime, deliveryTime, memberName}) => (
      <WaitingCard
        title={details}
        rows={[
          [
            'workbench.baojiashengyu',
            Boolean(quotationAsTime) && <TimeLeft key="left" until={quotationAsTime} />,
          ],
          ['workbench.jiaofuriqi', timeText(deliveryTime, 'YYYY-MM-DD')],
          ['workbench.beixunjiahuiyuan', memberName],
        ]}
      />
    ),
    badge: ({interiorState}) => badgeIn(INTERIOR_STATE, interiorState),
    opens: ({id}) => ({name: preview, params: {id}}),
    canPull: false,
  };
};

/** The lists of requests for quotation, in the order in which a request passes them. */
export const RFQ_WORKLISTS = Object.fromEntries(codes.map(code => [code, settingsOf(code)])) as Record<
  RfqStep,
  WorklistSettings<InquiryRow>
>;
