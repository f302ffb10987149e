/*
 * Puts the route's `nu` into the query address of the tracking service and shows that page in a
 * `WebContent`. The header and the web content get the same title, and nothing is fetched here.
 */
import {Page} from '@/components/Page';
import {WebContent} from '@/components/WebContent';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {PARCEL_TRACKING_URL} from '@/settings';
import type {WebPageParams} from '../routes';

/** Where a parcel is, as the outside tracking service tells it. */
export default function KuaiDi100({route}: PageProps<WebPageParams, 'KuaiDi100'>) {
  const title = formatMessage({id: 'shop.logistics.view_info'});
  return (
    <Page title={title}>
      <WebContent
        url={`${PARCEL_TRACKING_URL}/app/query/?coname=indexall&nu=${route.params.nu}`}
        title={title}
      />
    </Page>
  );
}
