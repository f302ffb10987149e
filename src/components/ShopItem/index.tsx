/*
 * Draws a shop as a card: a head with logo, name and credit, and below it up to three goods with
 * their prices. The shop record comes in through the props and nothing is kept in state. ShopGoods
 * picks the goods and wraps each Tile either in a tappable OpeningTile or in a plain View, and
 * GoodsPrice chooses how the price is written. The skeleton is built from the same styles as the
 * loaded card, so a change to the tiles changes both.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ShopRecord, ShopWithProducts} from '@/api/types/mall';
import {FrameText} from '@/components/FrameText';
import {PreviewImage, ProgressiveImage} from '@/components/PreviewImage';
import {PriceInPoints, PriceOnRequest, PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {priceFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {productPageOf} from '@/services/productPage';
import {formatMessage} from '@/services/text';
import {ShopCreditInfo} from './ShopCreditInfo';

export {ShopStars} from './ShopStars';
export {ShopCreditInfo};

/**
 * Goods beyond the third are dropped without a sign. The skeleton draws three tiles of its own, so
 * a new number here needs a change there too.
 */
const MOST_GOODS = 3;
/**
 * Compared after Number(), so a status of '0' closes a shop just as 0 does. A missing or null
 * status is read as 1 and leaves it open.
 */
const CLOSED = 0;

/** A closed shop isn't shown, though the gateway lists it. */
export const isOpenShop = ({status}: Pick<ShopRecord, 'status'>) => Number(status ?? 1) !== CLOSED;

type GoodsOfShop = ShopWithProducts['productList'][number];

/**
 * Only the id is required, since the visit needs it. Everything else may be absent, so that a
 * partly filled record can be shown too.
 */
export type ShopItemProps = Pick<ShopRecord, 'id'> &
  Partial<Pick<ShopRecord, 'name' | 'memberName' | 'logo' | 'creditPoint' | 'registerYears'>> & {
    productList?: GoodsOfShop[];
  };

/** A shop with some of its goods. A tap visits it, or opens the goods. */
export const ShopItem = memo(function ShopItem(shop: ShopItemProps) {
  const {id, name, memberName, logo, creditPoint, registerYears, productList} = shop;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // An empty name gives way to memberName, as a missing one does. Null points and years become 0
  // here because the defaults of ShopCreditInfo don't catch null.
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('ShopHome', {shopId: id})}
      style={styles.card}
    >
      <View style={styles.head}>
        <PreviewImage source={logo} width={40} height={40} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {name || memberName}
          </Text>
          <ShopCreditInfo creditPoint={creditPoint ?? 0} registerYears={registerYears ?? 0} />
        </View>
        <FrameText style={styles.enter}>
          {formatMessage({id: 'components.shopItem.enterShopBtnText'})}
        </FrameText>
      </View>
      <ShopGoods goods={productList} canOpen />
    </Tappable>
  );
});

type ShopGoodsProps = {
  goods: GoodsOfShop[] | null | undefined;
  /** A tap on goods opens them; otherwise they belong to whatever they stand on. */
  canOpen?: boolean;
};

/** The first goods of a shop, side by side. */
export function ShopGoods({goods, canOpen = false}: ShopGoodsProps) {
  const styles = useStyles(createStyles);
  // Null, undefined and an empty list all draw nothing, so the card doesn't keep the top margin of
  // an empty row.
  if (!goods?.length) return null;
  // The key falls back to the position for goods without an id. An id of 0 still counts as a key,
  // because ?? skips only null and undefined.
  return (
    <View style={styles.goods}>
      {goods.slice(0, MOST_GOODS).map((entry, place) =>
        canOpen ? (
          <OpeningTile key={entry.id ?? place} goods={entry} />
        ) : (
          <View key={entry.id ?? place} style={styles.tile}>
            <Tile goods={entry} />
          </View>
        ),
      )}
    </View>
  );
}

/** Stands for a shop while it loads. */
export function ShopItemSkeleton() {
  const styles = useStyles(createStyles);
  // In the logo's style array the later width of 40 replaces the 100% of picture, and the aspect
  // ratio of 1 then makes it 40 high, the size of the real logo.
  return (
    <View style={styles.card}>
      <View style={[styles.picture, styles.logo]} />
      <View style={styles.goods}>
        {[1, 2, 3].map(place => (
          <View key={place} style={[styles.tile, styles.loading]}>
            <View style={styles.picture} />
          </View>
        ))}
      </View>
    </View>
  );
}

function OpeningTile({goods}: {goods: GoodsOfShop}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, name, mainPic, priceType} = goods;
  // This Tappable lies inside the one of the card. The innermost takes the touch, so a tap on
  // goods opens their page and not the shop. Name and picture go along with the id as the card
  // parameter.
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate(productPageOf(priceType), {commodityId: id, card: {name, picture: mainPic}})
      }
      style={styles.tile}
    >
      <Tile goods={goods} />
    </Tappable>
  );
}

function Tile({goods}: {goods: GoodsOfShop}) {
  const styles = useStyles(createStyles);
  // A fragment, so that picture, name and price are direct children of the tile and its gap of 4
  // falls between them.
  return (
    <>
      <ProgressiveImage fullSource={{uri: goods.mainPic}} style={styles.picture} />
      <FrameText numberOfLines={1} style={styles.goodsName}>
        {goods.name}
      </FrameText>
      <GoodsPrice {...goods} />
    </>
  );
}

/**
 * Price on request comes first and ignores the amounts. The other kinds use min when price is
 * missing or 0: price 0 with min 35 shows 35.
 */
function GoodsPrice({priceType, price, min}: GoodsOfShop) {
  if (priceType === PRICE_TYPE_CONSULTING) return <PriceOnRequest />;
  if (priceType === PRICE_TYPE_INTEGRAL) return <PriceInPoints points={price || min} />;
  return (
    <PriceText
      amount={priceFormat(price || min)}
      currency={formatMessage({id: 'components.shopItem.currency'})}
      decimals="texts"
      size={15}
      isTight
    />
  );
}

/**
 * In a row 334 wide three tiles get (334 - 2 * 8) / 3 = 106 each, just under the cap of 32%, which
 * is 106.9. The cap matters for one or two goods, which would otherwise stretch across the row.
 */
const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    head: {flexDirection: 'row', alignItems: 'center'},
    names: {flex: 1, gap: 6, marginHorizontal: paddings['padding-xs']},
    name: {fontSize: 14, fontWeight: '600', color: fonts.black1},
    enter: {
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: colors.primary,
      fontSize: 12,
      lineHeight: 22,
      color: colors.primary,
    },
    goods: {flexDirection: 'row', gap: 8, marginTop: paddings['padding-s']},
    // A third of the row each, also when there are fewer: 106 on most phones.
    tile: {flex: 1, maxWidth: '32%', gap: 4},
    picture: {
      width: '100%',
      aspectRatio: 1,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: colors.skeletonColor,
    },
    logo: {width: 40},
    // Room for the name and the price.
    loading: {paddingBottom: 40},
    goodsName: {fontSize: 12, color: fonts.black1},
  });
