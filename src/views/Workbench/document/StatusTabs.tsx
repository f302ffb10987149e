import {ScrollView, StyleSheet} from 'react-native';
import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import type {PurchaseOrder} from '@/api/types/order';
import type {WorkflowRecord, WorkflowStep} from '@/api/types/workflow';
import {ScrollTabs} from '@/components/ScrollTabs';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {Workflow} from './Workflow';

type Way = readonly [steps: WorkflowStep[], records: WorkflowRecord[]];
/** Between buyer and supplier, and within the buyer's company. */
type Ways = readonly [outer: Way, inner: Way];

export const requestWays = (request: InquiryRecord): Ways => [
  [request.externalInquiryListStateResponses, request.externalInquiryListLogResponses],
  [request.interiorRequisitionFormStateResponses, request.interiorInquiryListLogResponses],
];

export const quotationWays = (quotation: QuotationRecord): Ways => [
  [quotation.externalQuotationStateResponses, quotation.externalRequisitionFormResponses],
  [quotation.interiorQuotationStateResponses, quotation.interiorQuotationLogResponses],
];

export const orderWays = (order: PurchaseOrder): Ways => [
  [order.externalWorkflowFlowRecordLogResponses, order.externalProcurementOrderLogResponses],
  [order.interiorWorkflowFlowRecordLogResponses, order.interiorProcurementOrderLogResponses],
];

const TITLES = ['workbench.waibuzhuangtai', 'workbench.neibuzhuangtai'] as const;

/** How far a document has come on both ways. Who has to correct it reads on the inner one why. */
export function StatusTabs({ways}: {ways: Ways}) {
  const styles = useStyles(createStyles);
  return (
    <ScrollTabs>
      {ways.map(([steps, records], position) => (
        <ScrollTabs.TabPane key={TITLES[position]} tab={formatMessage({id: TITLES[position]})}>
          <ScrollView contentContainerStyle={styles.cards}>
            <Workflow steps={steps} records={records} />
          </ScrollView>
        </ScrollTabs.TabPane>
      ))}
    </ScrollTabs>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']}});
