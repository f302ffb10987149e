import {observer} from 'mobx-react-lite';
import type {ShopHome} from '@/api/types/mall';
import {CouponPopup} from '@/components/Coupon';
import {AdvertBanner, blocksOf, HomeFrame, hasEntries, Promotions, QuickNav} from '@/components/HomeBlocks';
import {Nothing} from '@/components/Loaded';
import {useMarketingBlocks} from '@/components/MarketingCard';
import {NetworkRetry} from '@/components/NetworkRetry';
import type {PageProps} from '@/services/navigation';
import type {LoadedAnswer} from '@/services/useLoaded';
import {usePull} from '@/services/usePull';
import {useStores} from '@/stores';
import type {ShopParams} from '../routes';
import {useShopHome, useVisitedShop} from '../visitedShop';
import {GoodsGroups} from './GoodsGroups';
import {ownShortcuts} from './ownShortcuts';
import {PlainShop} from './PlainShop';
import {ShopHeader} from './ShopHeader';
import {useGoodsOwner} from './useOpenGoods';

/** How long the spinner stays after the template has come, while the blocks fill. */
const SETTLING = 1500;

/** The first page of a shop, laid out by its template: a tab of the shop's home, or a page of its own. */
export default function ShopIndex({route}: PageProps<ShopParams, 'ShopIndex'>) {
  const visited = useVisitedShop();
  return visited ? <Blocks shop={visited} /> : <SingleIndex {...route.params} />;
}

const SingleIndex = observer(function SingleIndex({shopId}: {shopId?: ShopParams['ShopHome']['shopId']}) {
  const {shopInfo} = useStores().templateStore;
  return <Blocks shop={useShopHome(shopId ?? shopInfo?.id)} />;
});

const Blocks = observer(function Blocks({shop}: {shop: LoadedAnswer<ShopHome>}) {
  const {data, phase, why, reload} = shop;
  const blocks = data && blocksOf(data.adornContent ?? null);
  const {detailsOf, hasCards, couponPopup} = useMarketingBlocks('shop', blocks);
  const goodsOwner = useGoodsOwner(data);
  const pull = usePull(reload, SETTLING);
  const isLoading = phase === 'loading';
  const shortcuts = blocks?.navList && (blocks.navList.details ?? ownShortcuts());
  const hasShortcuts = blocks?.navList?.status === true;
  const hasContent =
    hasCards || hasEntries(blocks?.advert, {status: hasShortcuts, details: shortcuts}, blocks?.commodity);
  return (
    <HomeFrame
      {...pull}
      template={blocks}
      hasFailed={!data && phase === 'failed'}
      failure={<NetworkRetry isTimeout why={why} onRetry={reload} />}
      isEmpty={blocks ? !hasContent : phase === 'ready'}
      empty={data ? <PlainShop shop={data} /> : <Nothing />}
      head={<ShopHeader shop={data} backdrop={blocks?.header?.details?.backdrop} />}
      popup={<CouponPopup {...couponPopup} layoutType="shop" id={data?.id} goodsOwner={goodsOwner} />}
    >
      <QuickNav
        home="shop"
        shortcuts={shortcuts}
        isLoading={isLoading}
        isShown={hasShortcuts}
        visited={data}
      />
      <AdvertBanner
        home="shop"
        banners={blocks?.advert?.details}
        isLoading={isLoading}
        isShown={blocks?.advert?.status !== false}
      />
      <Promotions home="shop" blocks={blocks?.marketing} isLoading={isLoading} detailsOf={detailsOf} />
      {data && <GoodsGroups shop={data} groups={blocks?.commodity?.details ?? []} />}
    </HomeFrame>
  );
});
