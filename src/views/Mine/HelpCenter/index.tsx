import {Page} from '@/components/Page';
import {WebContent} from '@/components/WebContent';
import {formatMessage} from '@/services/text';
import {HELP_DOCUMENT_URL} from '@/settings';

/** The operator's help document. */
export default function HelpCenter() {
  const title = formatMessage({id: 'other.help.center'});
  return (
    <Page isWhite title={title}>
      <WebContent url={HELP_DOCUMENT_URL} title={title} />
    </Page>
  );
}
