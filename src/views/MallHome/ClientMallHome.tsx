import {observer} from 'mobx-react-lite';
import {Fragment} from 'react';
import type {ClientBlock, TopBlock} from '@/api/types/template';
import {CouponPopup} from '@/components/Coupon';
import {CommonMallHeader, OverlayHeader} from '@/components/MallHeader';
import {MarketingCardSkeleton, useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {AdvertBanner} from './AdvertBanner';
import {HomeFrame} from './HomeFrame';
import {PromotionCard} from './PromotionCard';
import {QuickNav} from './QuickNav';
import {useHomeTemplate} from './useHomeTemplate';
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
  const {clientMallDesignConfig: template} = templateStore;
  const templateId = template?.templateId;
  const unreadMsg = useUnreadCount();
  const {detailsOf, couponPopup} = useMarketingBlocks('client', template?.adornContent);
  const {frame, isLoading} = useHomeTemplate(template, () => templateStore.getClientMallDesignConfig());

  function draw(block: ClientBlock) {
    switch (block.marketingName) {
      case 'advert':
        return <AdvertBanner home="client" banners={block.details} isLoading={false} />;
      case 'category':
        return (
          <QuickNav
            home="client"
            shortcuts={block.details}
            isLoading={false}
            isShown={block.status === true}
            templateId={templateId}
          />
        );
      case 'suggestProduct':
        return block.details?.length ? <SuggestedGoods home="client" details={block.details} /> : null;
      default:
        return <PromotionCard home="client" block={block} details={detailsOf(block)} />;
    }
  }

  return (
    <HomeFrame
      {...frame}
      overlay={<OverlayHeader config={HEADER} isClient unreadMsg={unreadMsg} />}
      popup={<CouponPopup {...couponPopup} />}
    >
      <CommonMallHeader config={HEADER} templateId={templateId} entrance="client" unreadMsg={unreadMsg} />
      {template?.adornContent?.marketing?.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one kind may stand in several places
        <Fragment key={`${templateId} ${block.marketingName} ${index}`}>{draw(block)}</Fragment>
      ))}
      {isLoading && (
        <>
          <AdvertBanner home="client" isLoading />
          <QuickNav home="client" isLoading />
          <MarketingCardSkeleton />
          <MarketingCardSkeleton />
        </>
      )}
    </HomeFrame>
  );
});
