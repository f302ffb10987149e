import {ReasonPage} from '@/components/ReasonPage';
import {formatMessage} from '@/services/text';
import {useStackReset} from '@/services/useStackReset';
import type {DocumentParams} from '../documentParams';
import type {QuotationRejection, RequestRejection} from '../Inquiry/routes';
import {FAMILIES} from './families';

type Props = {
  route:
    | {name: 'AuditLayout'; params: DocumentParams & {PAGE: RequestRejection}}
    | {name: 'AuditInquiryQuotatioLayout'; params: DocumentParams & {PAGE: QuotationRejection}};
};

/** Turns down a request for quotation, or a quotation. A fresh list of the step takes the place of the old ones. */
export default function InquiryRejection({route: {name, params}}: Props) {
  const {id, PAGE} = params;
  const {resetRoute} = useStackReset();
  const {title, placeholder, missing, send, closes, list} = FAMILIES[
    name
  ] as typeof FAMILIES.AuditInquiryQuotatioLayout;
  return (
    <ReasonPage
      title={formatMessage({id: title[PAGE]})}
      placeholder={formatMessage({id: placeholder})}
      missing={formatMessage({id: missing})}
      maxLength={60}
      send={cause => send[PAGE]({id, state: 0, cause})}
      next={() => resetRoute({blackList: closes, addList: [list(PAGE)]})}
    />
  );
}
