import {observer} from 'mobx-react-lite';
import {useEffect, useRef} from 'react';
import {Empty} from '@/components/Empty';
import {useGoBack} from '@/components/Header/useGoBack';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {NetworkRetry} from '@/components/NetworkRetry';
import {Page} from '@/components/Page';
import {ShareButton, type ShareChannel} from '@/components/ShareButton';
import type {PageProps} from '@/services/navigation';
import {ActivitySections} from './ActivitySections';
import {ActivitySkeleton} from './ActivitySkeleton';
import type {ActivityParams} from './routes';
import {useActivityPage} from './useActivityPage';

/** How long the message of a refused page stands before the way back. */
const BEFORE_RETURN = 1500;

const SHARE_CHANNELS: ShareChannel[] = ['wechat', 'wechat_moments'];

/** A sale that the operator or a merchant has laid out: its poster, coupons and goods on a ground of its own colour. */
export default function ActivityPage({route}: PageProps<ActivityParams, 'Activity'>) {
  // A shared sale may open in the place of another; nothing of the old one stays.
  return <Sale key={route.params.id} {...route.params} />;
}

const Sale = observer(function Sale({id}: ActivityParams['Activity']) {
  const {state, reload} = useActivityPage(id);
  useReturn(state.kind === 'refused');

  const page = 'page' in state ? state.page : undefined;
  const imageUrl = page?.adornContent?.top?.props?.imageUrl;
  return (
    <Page
      isWhite
      title={page?.name}
      extraText={
        page && (
          <ShareButton
            shareChannelList={SHARE_CHANNELS}
            commodityInfo={{name: page.name, imgList: imageUrl ? [imageUrl] : [], id, to: 'Activity'}}
          />
        )
      }
    >
      {state.kind === 'loading' && <ActivitySkeleton page={page} />}
      {state.kind === 'failed' && <NetworkRetry isTimeout onRetry={reload} />}
      {state.kind === 'refused' && <Empty />}
      {state.kind === 'ready' && <ActivitySections {...state} activityId={Number(id)} onRetry={reload} />}
      <LoadingOverlay />
    </Page>
  );
});

/** Leaves the page once its refusal has been read. */
function useReturn(isRefused: boolean) {
  const goBack = useRef(useGoBack());
  useEffect(() => {
    if (!isRefused) return undefined;
    const timer = setTimeout(goBack.current, BEFORE_RETURN);
    return () => clearTimeout(timer);
  }, [isRefused]);
}
