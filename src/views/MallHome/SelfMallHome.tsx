import {observer} from 'mobx-react-lite';
import {CouponPopup} from '@/components/Coupon';
import {SelfMallHeader, useKept} from '@/components/MallHeader';
import {MarketingCardSkeleton, useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {useStores} from '@/stores';
import {AdvertBanner} from './AdvertBanner';
import {BrandBlock} from './BrandBlock';
import {HomeFrame} from './HomeFrame';
import {InformationTicker} from './InformationTicker';
import {PromotionCard} from './PromotionCard';
import {QuickNav} from './QuickNav';
import {useHomeTemplate} from './useHomeTemplate';

/** The home of a self-operated mall. */
export default observer(function SelfMallHome() {
  const {templateStore, userStore} = useStores();
  const {selfMallDesignConfig: blocks, selfInfo} = templateStore;
  const mall = userStore.shopAndSite;
  const shortcuts = useKept(blocks?.navList?.details, selfInfo?.templateId);
  const {detailsOf, couponPopup} = useMarketingBlocks('self', blocks);
  const {frame, isLoading} = useHomeTemplate(blocks, () => {
    const memberId = userStore.currentSelfMallInfo?.memberId;
    return mall && memberId
      ? templateStore.getSelfMallDesignConfig(mall.siteId, mall.id, memberId)
      : undefined;
  });
  return (
    <HomeFrame {...frame} popup={<CouponPopup {...couponPopup} layoutType="own" id={selfInfo?.memberId} />}>
      <SelfMallHeader />
      <AdvertBanner
        home="self"
        banners={blocks?.advert?.details}
        isLoading={isLoading}
        isShown={blocks?.advert?.status === true}
      />
      <QuickNav
        home="self"
        shortcuts={blocks?.navList && shortcuts}
        isLoading={isLoading}
        isShown={blocks?.navList?.status === true}
      />
      {!frame.hasFailed && (
        <InformationTicker owner={mall?.memberOperate === 1 ? (selfInfo ?? {}) : undefined} />
      )}
      {isLoading && <MarketingCardSkeleton />}
      {blocks?.marketing?.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one kind may stand in several places
        <PromotionCard key={index} home="self" block={block} details={detailsOf(block)} />
      ))}
      {blocks?.brand && (
        <BrandBlock
          key={selfInfo?.templateId}
          config={blocks.brand}
          memberId={selfInfo?.memberId}
          shopId={mall?.shopId}
        />
      )}
      {Boolean(blocks?.suggestProduct?.details?.length) && (
        <SuggestedGoods
          home="self"
          details={blocks!.suggestProduct!.details!}
          refreshing={frame.refreshing}
        />
      )}
    </HomeFrame>
  );
});
