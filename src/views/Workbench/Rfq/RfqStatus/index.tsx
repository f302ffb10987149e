import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {requestWays, StatusTabs} from '../../document';

/** How far a request for quotation has come. */
export default function RfqStatus({route: {params}}: {route: {params: {id: number}}}) {
  const {id} = params;
  const request = useLoaded(() => PublicApi.getTransactionMobileInquiryListDetails({id}), [id]);
  return (
    <Page backgroundColor={science.colors.primary} title={formatMessage({id: 'workbench.shenhezhuangtai'})}>
      <Loaded of={request}>{loaded => <StatusTabs ways={requestWays(loaded)} />}</Loaded>
    </Page>
  );
}
