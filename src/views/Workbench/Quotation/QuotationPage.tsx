import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {QuotationRecord} from '@/api/types/inquiry';
import {useLoaded} from '@/services/useLoaded';
import {DocumentPage, quotationWays, StatusTabs, stateIn} from '../document';
import type {DocumentParams} from '../documentParams';
import {QuotationContent} from './QuotationContent';
import {QuotedGoods} from './QuotedGoods';
import {EXTERNAL_STATE, INTERIOR_STATE} from './quotationStates';

type Props = DocumentParams & {
  title: string;
  isPreview?: boolean;
  foot: (quotation: QuotationRecord, reload: () => void) => ReactNode;
};

/** The page of one quotation. */
export function QuotationPage({id, refresh, title, isPreview, foot}: Props) {
  const quotation = useLoaded(
    () => PublicApi.getTransactionMobileNotarizeEnquiryProductQuotationDetails({id}),
    [id],
    {refreshOnReturn: true},
  );
  return (
    <DocumentPage title={title} of={quotation} onBack={refresh}>
      {loaded => ({
        headLine: loaded.details,
        states: [
          stateIn(EXTERNAL_STATE, loaded.externalState),
          stateIn(INTERIOR_STATE, loaded.interiorState),
        ],
        tabs: [
          {
            title: 'workbench.baojiaxinxi',
            content: <QuotationContent quotation={loaded} isPreview={isPreview} />,
          },
          {title: 'workbench.shangpinbaojia', isList: true, content: <QuotedGoods quotationId={id} />},
          {
            title: 'workbench.shenhezhuangtai',
            isList: true,
            content: <StatusTabs ways={quotationWays(loaded)} />,
          },
        ],
        foot: foot(loaded, quotation.reload),
      })}
    </DocumentPage>
  );
}
