import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {InquiryRecord} from '@/api/types/inquiry';
import type {TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {DocumentPage, type DocumentView, requestWays, StatusTabs} from '../document';
import type {DocumentParams} from '../documentParams';
import {RequestContent} from '../quotes/RequestContent';

type Props = DocumentParams & {
  title: string;
  states: (request: InquiryRecord) => DocumentView['states'];
  enclosuresTitle?: TextId;
  foot?: (request: InquiryRecord, reload: () => void) => ReactNode;
};

/** The page of one request for quotation. */
export function RfqPage({id, refresh, title, states, enclosuresTitle, foot}: Props) {
  const request = useLoaded(() => PublicApi.getTransactionMobileInquiryListDetails({id}), [id], {
    refreshOnReturn: true,
  });
  return (
    <DocumentPage title={title} of={request} onBack={refresh}>
      {loaded => ({
        headLine: loaded.details,
        states: states(loaded),
        tabs: [
          {
            title: 'workbench.xunjiaxinxi',
            content: <RequestContent request={loaded} enclosuresTitle={enclosuresTitle} />,
          },
          {
            title: 'workbench.shenhezhuangtai',
            isList: true,
            content: <StatusTabs ways={requestWays(loaded)} />,
          },
        ],
        foot: foot?.(loaded, request.reload),
      })}
    </DocumentPage>
  );
}
