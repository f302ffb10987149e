import {observer} from 'mobx-react-lite';
import {CouponPopup} from '@/components/Coupon';
import {
  AdvertBanner,
  blocksOf,
  HomeFrame,
  hasEntries,
  Promotions,
  QuickNav,
  type Shortcut,
} from '@/components/HomeBlocks';
import {ChannelMallHeader} from '@/components/MallHeader';
import {useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {useStores} from '@/stores';
import {InformationTicker} from './InformationTicker';
import {MembersOnly} from './MembersOnly';
import {useHomeTemplate} from './useHomeTemplate';

const FIXED_PAGE = 3;

/** What a channel offers when its template names no shortcuts. */
const OWN_SHORTCUTS: Shortcut[] = [
  {
    type: FIXED_PAGE,
    id: 1,
    name: 'shop.tabs.integral',
    icon: require('@assets/images/shortcuts/integral.png'),
  },
  {
    type: FIXED_PAGE,
    id: 2,
    name: 'shop.tabs.company',
    icon: require('@assets/images/shortcuts/introduce.png'),
  },
  {
    type: FIXED_PAGE,
    id: 3,
    name: 'shop.tabs.member',
    icon: require('@assets/images/shortcuts/applymember.png'),
  },
];

/** The home of a channel. */
export default observer(function ChannelMallHome() {
  const {templateStore, userStore} = useStores();
  const {shopAndSite: mall, currentMemberSuperChannel: channel} = userStore;
  // Once the login has run out, the template waits for the next one.
  const blocks = channel ? blocksOf(templateStore.channelMallDesignConfig) : undefined;
  const {detailsOf, hasCards, couponPopup} = useMarketingBlocks('channel', blocks);
  const {frame, isLoading} = useHomeTemplate(
    blocks,
    () =>
      mall && channel
        ? templateStore.getChannelDesignConfig(mall.shopId, channel.memberId, channel.roleId)
        : // Nobody is logged in: the answer to this call opens the login.
          userStore.findCurrMemberSuperiorChannel(),
    Boolean(channel),
  );
  const shortcuts = blocks?.navList && (blocks.navList.details ?? OWN_SHORTCUTS);
  const hasContent =
    hasCards || hasEntries(blocks?.advert, {...blocks?.navList, details: shortcuts}, blocks?.suggestProduct);
  return (
    <HomeFrame
      {...frame}
      failure={!(userStore.userInfo && channel) && <MembersOnly />}
      isEmpty={blocks && !hasContent}
      popup={<CouponPopup {...couponPopup} layoutType="channel" id={templateStore.channelInfo?.memberId} />}
    >
      <ChannelMallHeader />
      <AdvertBanner
        home="channel"
        banners={blocks?.advert?.details}
        isLoading={isLoading}
        isShown={blocks?.advert?.status === true}
      />
      <QuickNav
        home="channel"
        shortcuts={shortcuts}
        isLoading={isLoading}
        isShown={blocks?.navList?.status === true}
      />
      {!frame.hasFailed && <InformationTicker isLoading={isLoading} refreshing={frame.refreshing} />}
      <Promotions home="channel" blocks={blocks?.marketing} isLoading={isLoading} detailsOf={detailsOf} />
      <SuggestedGoods
        home="channel"
        details={blocks?.suggestProduct?.details}
        refreshing={frame.refreshing}
      />
    </HomeFrame>
  );
});
