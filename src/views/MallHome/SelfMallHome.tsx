/*
 * Puts a mall's home together from the blocks of its design template. The template store holds the
 * template, `useHomeTemplate` gets the loader and gives back the frame's state and the loading
 * flag, and these are handed down to the blocks. The pull state in `frame` also reaches the news
 * and the suggested goods, which reload by themselves.
 */
import {observer} from 'mobx-react-lite';
import {CouponPopup} from '@/components/Coupon';
import {AdvertBanner, blocksOf, HomeFrame, hasEntries, Promotions, QuickNav} from '@/components/HomeBlocks';
import {SelfMallHeader, useKept} from '@/components/MallHeader';
import {useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {useStores} from '@/stores';
import {BrandBlock} from './BrandBlock';
import {InformationTicker, type NewsOwner} from './InformationTicker';
import {useHomeTemplate} from './useHomeTemplate';

/** The home of a self-operated mall. */
export default observer(function SelfMallHome() {
  const {templateStore, userStore} = useStores();
  const {selfInfo} = templateStore;
  const blocks = blocksOf(templateStore.selfMallDesignConfig);
  const mall = userStore.shopAndSite;
  const shortcuts = useKept(blocks?.navList?.details, selfInfo?.templateId);
  const {detailsOf, hasCards, couponPopup} = useMarketingBlocks('self', blocks);
  // The member id is read when the loader runs, not when the page is drawn. While the mall or the
  // id is unknown, the loader returns undefined and asks for nothing.
  const {frame, isLoading} = useHomeTemplate(blocks, () => {
    const memberId = userStore.currentSelfMallInfo?.memberId;
    return mall && memberId
      ? templateStore.getSelfMallDesignConfig(mall.siteId, mall.id, memberId)
      : undefined;
  });
  // Marketing blocks count through `hasCards`. The brand block keeps its list one level deeper, so
  // it is reshaped until its `details` are the ids, like the lists of the others.
  const hasContent =
    hasCards ||
    hasEntries(blocks?.advert, blocks?.navList, blocks?.suggestProduct, {
      ...blocks?.brand,
      details: blocks?.brand?.details?.ids,
    });
  // The empty object matters: undefined would make the ticker ask for the platform's news, while
  // an owner without a `memberId` asks for nothing yet. Once the id is known, the ticker's key
  // changes and it starts afresh.
  const newsOwner: NewsOwner | undefined = mall?.memberOperate === 1 ? (selfInfo ?? {}) : undefined;
  return (
    <HomeFrame
      {...frame}
      isEmpty={blocks && !hasContent}
      popup={<CouponPopup {...couponPopup} layoutType="own" id={selfInfo?.memberId} />}
    >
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
        <InformationTicker
          key={`news ${newsOwner?.memberId}`}
          isLoading={isLoading}
          refreshing={frame.refreshing}
          owner={newsOwner}
        />
      )}
      <Promotions home="self" blocks={blocks?.marketing} isLoading={isLoading} detailsOf={detailsOf} />
      {blocks?.brand && (
        <BrandBlock
          key={selfInfo?.templateId}
          config={blocks.brand}
          memberId={selfInfo?.memberId}
          shopId={mall?.shopId}
        />
      )}
      <SuggestedGoods home="self" details={blocks?.suggestProduct?.details} refreshing={frame.refreshing} />
    </HomeFrame>
  );
});
