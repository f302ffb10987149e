/*
 * Shows an address or the HTML of a notice, whichever the route gives. A non-empty `url` wins, and
 * `contents` then supplies only the title; with neither an address nor content, `Nothing` takes
 * the place of the web view.
 */
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {WebContent} from '@/components/WebContent';
import type {PageProps} from '@/services/navigation';
import type {WebPageParams} from '../routes';

/** Any web page, or a notice of the gateway. */
export default function WebViewInfo({route}: PageProps<WebPageParams, 'WebViewInfo'>) {
  const {url, contents, hasLeft = true} = route.params;
  const title = contents?.title ?? '';
  const shown = url ? {url} : {html: contents?.content ?? ''};

  return (
    <Page isWhite title={title} hasLeft={hasLeft}>
      {url || contents?.content ? <WebContent {...shown} title={title} /> : <Nothing fills />}
    </Page>
  );
}
