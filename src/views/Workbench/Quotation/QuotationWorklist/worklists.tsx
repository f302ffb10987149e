import {PublicApi} from '@/api';
import type {InquiryRow} from '@/api/types/inquiry';
import {byKeyword, type RowButton, type WorklistSettings} from '@/components/Worklist';
import type {TextId} from '@/services/text';
import {badgeIn} from '../../document';
import {TimeLeft} from '../../quotes/TimeLeft';
import {WaitingCard} from '../../quotes/WaitingCard';
import {INTERIOR_STATE} from '../quotationStates';
import type {QuotationStep} from '../routes';

type Step = {
  ask: WorklistSettings<InquiryRow>['ask'];
  action: Pick<RowButton<InquiryRow>, 'label' | 'when'>;
};

const ACTION = 'workbench.inquiryQuotation.inquiryQuotationList.renderItem.button';

const STEPS: Record<QuotationStep, Step> = {
  SubmitQuote: {
    ask: byKeyword(PublicApi.getOrderMobileNotarizeEnquiryQuotedPriceList),
    action: {label: `${ACTION}.1`, when: ({interiorState}) => interiorState === 1},
  },
  AuditQuoteOne: {
    ask: byKeyword(PublicApi.getOrderMobileNotarizeEnquiryQuotedPriceAuditList),
    action: {label: `${ACTION}.2`},
  },
  AuditQuoteTwo: {
    ask: byKeyword(PublicApi.getOrderMobileNotarizeEnquiryQuotedPriceAuditListTwo),
    action: {label: `${ACTION}.2`},
  },
  ConfirmQuote: {
    ask: byKeyword(PublicApi.getOrderMobileNotarizeEnquiryQuotedPriceAffirmList),
    action: {label: `${ACTION}.3`},
  },
};

const codes = Object.keys(STEPS) as QuotationStep[];
const siblings = codes.map(path => ({path, name: `workbench.${path}` as TextId}));

const settingsOf = (code: QuotationStep): WorklistSettings<InquiryRow> => ({
  code,
  title: `workbench.${code}`,
  siblings,
  searchHint: 'workbench.baojiadanhao/',
  ask: STEPS[code].ask,
  card: ({details, quotationAsTime, offerMemberName}) => (
    <WaitingCard
      title={details}
      rows={[
        [
          'workbench.baojiashengyu',
          Boolean(quotationAsTime) && <TimeLeft key="left" until={quotationAsTime} />,
        ],
        ['workbench.baojiahuiyuan', offerMemberName],
      ]}
    />
  ),
  badge: ({interiorState}) => badgeIn(INTERIOR_STATE, interiorState),
  opens: ({id}, refresh) => ({name: `${code}AuditPreview`, params: {id, refresh}}),
  buttons: [
    {
      ...STEPS[code].action,
      isMain: true,
      opens: ({id}, refresh) => ({name: `${code}AuditDetail`, params: {id, refresh}}),
    },
  ],
  canPull: false,
});

/** The lists of quotations, in the order in which a quotation passes them. */
export const QUOTATION_WORKLISTS = Object.fromEntries(codes.map(code => [code, settingsOf(code)])) as Record<
  QuotationStep,
  WorklistSettings<InquiryRow>
>;
