import {observer} from 'mobx-react-lite';
import type {ClientBlock, TopBlock} from '@/api/types/template';
import {CouponPopup} from '@/components/Coupon';
import {AdvertBanner, HomeFrame, hasEntries, PromotionCard, QuickNav} from '@/components/HomeBlocks';
import {CommonMallHeader, OverlayHeader} from '@/components/MallHeader';
import {MarketingCardSkeleton, useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {useHomeTemplate} from './useHomeTemplate';
import {useUnreadCount} from './useUnreadCount';

/** So many blocks fill the first screen, where their placeholders stood. */
const ON_SCREEN = 4;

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
  const {detailsOf, hasCards, couponPopup} = useMarketingBlocks('client', template?.adornContent);
  const {frame, isLoading} = useHomeTemplate(template, () => templateStore.getClientMallDesignConfig());

  const blocks = template?.adornContent?.marketing ?? [];

  function draw(block: ClientBlock, index: number) {
    const key = `${templateId} ${block.marketingName} ${index}`;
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
      case 'suggestProduct':
        return <SuggestedGoods key={key} home="client" details={block.details} />;
      default:
        return (
          <PromotionCard
            key={key}
            home="client"
            block={block}
            details={detailsOf(block)}
            isFirst={index < ON_SCREEN}
          />
        );
    }
  }

  return (
    <HomeFrame
      {...frame}
      isEmpty={template && !hasCards && !hasEntries(...blocks)}
      overlay={<OverlayHeader config={HEADER} isClient unreadMsg={unreadMsg} />}
      popup={<CouponPopup {...couponPopup} />}
    >
      <CommonMallHeader config={HEADER} templateId={templateId} entrance="client" unreadMsg={unreadMsg} />
      {blocks.map(draw)}
      {isLoading && <AdvertBanner home="client" isLoading />}
      {isLoading && <QuickNav home="client" isLoading />}
      {isLoading && <MarketingCardSkeleton />}
      {isLoading && <MarketingCardSkeleton />}
    </HomeFrame>
  );
});
