import {observer} from 'mobx-react-lite';
import {CouponPopup} from '@/components/Coupon';
import {ChannelMallHeader} from '@/components/MallHeader';
import {useMarketingBlocks} from '@/components/MarketingCard';
import {SuggestedGoods} from '@/components/SuggestedGoods';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {AdvertBanner} from './AdvertBanner';
import {HomeFrame} from './HomeFrame';
import {InformationTicker} from './InformationTicker';
import {PromotionCard} from './PromotionCard';
import {QuickNav, type Shortcut} from './QuickNav';
import {useHomeReload} from './useHomeReload';

const FIXED_PAGE = 3;

/** What a channel offers when its template names no shortcuts. */
const ownShortcuts = (): Shortcut[] => [
  {
    type: FIXED_PAGE,
    id: 1,
    name: formatMessage({id: 'shop.tabs.integral'}),
    icon: require('@assets/images/shortcuts/integral.png'),
  },
  {
    type: FIXED_PAGE,
    id: 2,
    name: formatMessage({id: 'shop.tabs.company'}),
    icon: require('@assets/images/shortcuts/introduce.png'),
  },
  {
    type: FIXED_PAGE,
    id: 3,
    name: formatMessage({id: 'shop.tabs.member'}),
    icon: require('@assets/images/shortcuts/applymember.png'),
  },
];

/** The home of a channel. */
export default observer(function ChannelMallHome() {
  const {templateStore, userStore} = useStores();
  const {channelMallDesignConfig: blocks, getMallConfigLoading: isLoading} = templateStore;
  const {detailsOf, couponPopup} = useMarketingBlocks('channel', blocks);
  const reload = useHomeReload(() => {
    const {shopAndSite: mall, currentMemberSuperChannel: channel} = userStore;
    return mall && channel
      ? templateStore.getChannelDesignConfig(mall.shopId, channel.memberId, channel.roleId)
      : undefined;
  });
  return (
    <HomeFrame
      {...reload}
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
        shortcuts={blocks?.navList && (blocks.navList.details ?? ownShortcuts())}
        isLoading={isLoading}
        isShown={blocks?.navList?.status === true}
      />
      <InformationTicker />
      {blocks?.marketing?.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one kind may stand in several places
        <PromotionCard key={index} home="channel" block={block} details={detailsOf(block)} />
      ))}
      {Boolean(blocks?.suggestProduct?.details?.length) && (
        <SuggestedGoods
          home="channel"
          details={blocks!.suggestProduct!.details!}
          refreshing={reload.refreshing}
        />
      )}
    </HomeFrame>
  );
});
