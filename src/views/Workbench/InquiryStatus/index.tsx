import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import {Page} from '@/components/Page';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {quotationWays, requestWays, StatusTabs} from '../document';

type Props = {
  route:
    | {name: 'StatusLayout'; params: {dataSoucre: InquiryRecord}}
    | {name: 'StatusInquiryQuotatioLayout'; params: {dataSoucre: QuotationRecord}};
};

/** How far the request for quotation, or the quotation, has come that is open below. */
export default function InquiryStatus({route}: Props) {
  const ways =
    route.name === 'StatusLayout'
      ? requestWays(route.params.dataSoucre)
      : quotationWays(route.params.dataSoucre);
  return (
    <Page backgroundColor={science.colors.primary} title={formatMessage({id: 'workbench.shenpizhuangtai'})}>
      <StatusTabs ways={ways} />
    </Page>
  );
}
