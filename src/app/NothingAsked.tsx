import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';

/** Stands for a page that was opened without what it needs. */
export default function NothingAsked() {
  return (
    <Page isWhite>
      <Nothing fills />
    </Page>
  );
}
