import {observer} from 'mobx-react-lite';
import {memo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BlockBoundary} from '@/components/BlockBoundary';
import {Empty} from '@/components/Empty';
import {NearScreen} from '@/components/NearScreen';
import {NetworkRetry} from '@/components/NetworkRetry';
import {Page} from '@/components/Page';
import {ShareButton, type ShareChannel} from '@/components/ShareButton';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import type {SharedPage} from '@/services/shareCode';
import {formatMessage} from '@/services/text';
import {Anchor} from './frame/Anchor';
import {BasicInfoCard} from './frame/BasicInfoCard';
import {DetailBanner} from './frame/DetailBanner';
import {DetailDescriptions} from './frame/DetailDescriptions';
import {Facts} from './frame/Facts';
import {GoodsAction} from './frame/GoodsAction';
import {type MainButton, MainButtons} from './frame/MainButtons';
import {ShopCard} from './frame/ShopCard';
import {Evaluations} from './sections/Evaluations';
import {Transactions} from './sections/Transactions';
import {useCommodityCollect} from './useCommodityCollect';
import type {Arrival, Product} from './useProductDetail';

const CHANNELS: ShareChannel[] = ['wechat', 'wechat_moments', 'qq'];

type Props = {
  product: Product;
  /** The page that a friend opens with what the buyer shares. */
  sharedPage: SharedPage;
  /** The card with name and price. */
  head: ReactNode;
  /** Between that card and the facts. */
  offers?: ReactNode;
  /** Below the vendor's card. */
  more?: ReactNode;
  buttons: MainButton[];
  /** A tap on what is chosen of the goods. */
  onChoose: () => void;
  /** The panels that open above the page. */
  children: ReactNode;
};

/** What the four kinds of product pages have in common: their sections, and the bar at the foot. */
export function ProductFrame(props: Props) {
  const {product, sharedPage, buttons, children} = props;
  const {answer, productInfo, banner, settings, ids} = product;
  const shared = {
    name: productInfo?.name,
    imgList: banner,
    id: productInfo?.id,
    to: sharedPage,
    ...(ids.channelMemberId && {channelMemberId: ids.channelMemberId}),
  };
  return (
    <Page
      title={formatMessage({id: settings.title})}
      extraText={productInfo && <ShareButton shareChannelList={CHANNELS} commodityInfo={shared} />}
    >
      {productInfo && <Sections {...props} />}
      {!productInfo && answer.phase === 'loading' && <HeadOnItsWay card={product.arrival.card} />}
      {!productInfo && answer.phase === 'failed' && <NetworkRetry isTimeout onRetry={answer.reload} />}
      {answer.data === null && (
        <Empty
          description={formatMessage({id: 'stocksSourcing.shangpinyixiajia'})}
          customStyle={{flexGrow: 1}}
        />
      )}
      {(productInfo || answer.phase !== 'failed') && (
        <GoodsAction>
          <Icons product={product} />
          <MainButtons product={product} buttons={buttons} />
        </GoodsAction>
      )}
      {children}
    </Page>
  );
}

function Sections({product, head, offers, more, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const remark = product.productInfo?.commodityRemark;
  return (
    <Anchor>
      <Anchor.Item title={formatMessage({id: 'stocksSourcing.shangpin'})}>
        <View style={styles.cards}>
          <DetailBanner banner={product.banner} />
          {head}
          <BlockBoundary>{offers}</BlockBoundary>
          <Facts product={product} onChoose={onChoose} />
          <ShopCard product={product} />
          <BlockBoundary>{more}</BlockBoundary>
        </View>
      </Anchor.Item>
      <Anchor.Item title={formatMessage({id: 'stocksSourcing.pingjia'})}>
        <View style={styles.cards}>
          <BlockBoundary>
            <NearScreen height={160}>
              <Evaluations product={product} />
            </NearScreen>
          </BlockBoundary>
        </View>
      </Anchor.Item>
      <Anchor.Item title={formatMessage({id: 'stocksSourcing.chengjiao'})}>
        <View style={styles.cards}>
          <BlockBoundary>
            <NearScreen height={160}>
              <Transactions product={product} />
            </NearScreen>
          </BlockBoundary>
        </View>
      </Anchor.Item>
      <Anchor.Item title={formatMessage({id: 'stocksSourcing.xiangqing'})}>
        <NearScreen height={1200}>{remark && <DetailDescriptions {...remark} />}</NearScreen>
      </Anchor.Item>
    </Anchor>
  );
}

/** Ways out of the page: home, and into the collection. */
const Icons = observer(function Icons({product}: {product: Product}) {
  const navigation = usePageNavigation();
  const {isCollected, handleCollect} = useCommodityCollect(product);
  return (
    <>
      <GoodsAction.Icon
        icon="home"
        text={formatMessage({id: 'stocksSourcing.shouye'})}
        onClick={() => navigation.navigate('BottomNavigation', {screen: 'Home'})}
      />
      {product.settings.canCollect && (
        <GoodsAction.Icon
          icon={isCollected ? 'star' : 'staro'}
          color={isCollected ? '#D32F2F' : science.fonts.black1}
          text={formatMessage({id: 'stocksSourcing.shoucang'})}
          onClick={handleCollect}
        />
      )}
    </>
  );
});

/** The goods as far as the tapped card knows them, until all of it is there. */
const HeadOnItsWay = memo(function HeadOnItsWay({card}: Pick<Arrival, 'card'>) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.waiting}>
      <View style={styles.cards}>
        <DetailBanner banner={card?.picture ? [card.picture] : []} />
        {card?.name ? (
          <BasicInfoCard data={card} price={<View style={styles.price} />} />
        ) : (
          <SkeletonBlock.Card row={2} />
        )}
        <SkeletonBlock.Card row={4} />
      </View>
    </View>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs'], paddingBottom: 0},
    waiting: {flex: 1, overflow: 'hidden'},
    // The name stays where it is when the price comes.
    price: {width: 120, height: 28, borderRadius: 4, backgroundColor: colors.skeletonColor},
  });
