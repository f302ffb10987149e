import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {successWith} from '@/services/request';
import {ADD_INQUIRY, getAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useOpening} from '@/services/useOpening';
import type {RfqParams} from '../routes';
import {RfqForm} from './RfqForm';
import type {RfqSource} from './rfqValues';

/** What the goods page has left. Without it there is nothing to ask for yet. */
const draft = async () => successWith((await getAsyncStorage<RfqSource>(ADD_INQUIRY)) ?? {});

type Props = PageProps<RfqParams, 'EditRfqOrder'>;

/**
 * Writes a request for quotation, or changes one that is not on its way yet. Other goods that are asked for meanwhile,
 * from a friend's link for example, are another request.
 */
export default function EditRfqOrder(props: Props) {
  return <EditedRequest key={useOpening()} {...props} />;
}

function EditedRequest({route}: Props) {
  const {id, refresh} = route.params;
  const source = useLoaded<RfqSource>(
    () => (id ? PublicApi.getTransactionMobileInquiryListDetails({id}) : draft()),
    [id],
  );
  return (
    <Page
      backgroundColor={id ? undefined : science.colors.primary}
      title={formatMessage({id: 'workbench.shangpinxunjia'})}
    >
      <Loaded of={source}>{loaded => <RfqForm source={loaded} id={id} refresh={refresh} />}</Loaded>
    </Page>
  );
}
