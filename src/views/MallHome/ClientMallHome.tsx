import {observer} from 'mobx-react-lite';
import type {ClientBlock, TopBlock} from '@/api/types/template';
import {CommonMallHeader, OverlayHeader} from '@/components/MallHeader';
import {SectionSkeleton} from '@/components/SectionSkeleton';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {AdvertBanner} from './AdvertBanner';
import {HomeFrame} from './HomeFrame';
import {QuickNav} from './QuickNav';
import {useHomeReload} from './useHomeReload';
import {useUnreadCount} from './useUnreadCount';

/** The client template has no header of its own. */
const HEADER: TopBlock = {
  style: 0,
  status: true,
  details: [
    {type: 3, name: formatMessage({id: 'other.service.service'}), content: '', status: true},
    {
      type: 4,
      name: formatMessage({id: 'other.search._'}),
      content: formatMessage({id: 'other.search.ple_Key_words'}),
      status: true,
    },
  ],
};

/** The home of a mall for consumers: its template lists all blocks in their order. */
export default observer(function ClientMallHome() {
  const {templateStore} = useStores();
  const {clientMallDesignConfig: template, getMallConfigLoading} = templateStore;
  const templateId = template?.templateId;
  const unreadMsg = useUnreadCount();
  const reload = useHomeReload(() => templateStore.getClientMallDesignConfig());

  function draw(block: ClientBlock, index: number) {
    const key = `${block.marketingName} ${index}`;
    if (!block.details) return null;
    switch (block.marketingName) {
      case 'advert':
        return <AdvertBanner key={key} home="client" banners={block.details} isLoading={false} />;
      case 'category':
        return (
          <QuickNav
            key={key}
            home="client"
            shortcuts={block.details}
            isLoading={false}
            isShown={block.status === true}
            templateId={templateId}
          />
        );
      default:
        return null;
    }
  }

  return (
    <HomeFrame {...reload} overlay={<OverlayHeader config={HEADER} isClient unreadMsg={unreadMsg} />}>
      <CommonMallHeader config={HEADER} templateId={templateId} entrance="client" unreadMsg={unreadMsg} />
      {template ? (
        template.adornContent.marketing?.map(draw)
      ) : (
        <>
          <SectionSkeleton type="shopBanner" loading={getMallConfigLoading} />
          <SectionSkeleton type="quickNav" loading={getMallConfigLoading} />
        </>
      )}
    </HomeFrame>
  );
});
