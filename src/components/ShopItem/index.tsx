import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ShopRecord, ShopWithProducts} from '@/api/types/mall';
import {PreviewImage, ProgressiveImage} from '@/components/PreviewImage';
import {PriceOnRequest, PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {priceFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {PRICE_TYPE_CONSULTING} from '@/stores/orderConstants';
import {ShopCreditInfo} from './ShopCreditInfo';

export {ShopStars} from './ShopStars';
export {ShopCreditInfo};

const MOST_GOODS = 3;

type ShopGoods = ShopWithProducts['productList'][number];

export type ShopItemProps = Pick<ShopRecord, 'id'> &
  Partial<Pick<ShopRecord, 'name' | 'memberName' | 'logo' | 'creditPoint' | 'registerYears'>> & {
    productList?: ShopGoods[];
  };

/** A shop with some of its goods. A tap visits it, or opens the goods. */
export const ShopItem = memo(function ShopItem(shop: ShopItemProps) {
  const {id, name, memberName, logo, creditPoint, registerYears, productList} = shop;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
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
        <Text style={styles.enter}>{formatMessage({id: 'components.shopItem.enterShopBtnText'})}</Text>
      </View>
      {Boolean(productList?.length) && (
        <View style={styles.goods}>
          {productList?.slice(0, MOST_GOODS).map(goods => (
            <Goods key={goods.id} goods={goods} />
          ))}
        </View>
      )}
    </Tappable>
  );
});

/** Stands for a shop while it loads. */
export function ShopItemSkeleton() {
  const styles = useStyles(createStyles);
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

function Goods({goods: {id, name, mainPic, priceType, price, min}}: {goods: ShopGoods}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const isInquiry = priceType === PRICE_TYPE_CONSULTING;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate(isInquiry ? 'SoleSourcingDetail' : 'StocksSourcingDetail', {
          commodityId: id,
          card: {name, picture: mainPic},
        })
      }
      style={styles.tile}
    >
      <ProgressiveImage fullSource={{uri: mainPic}} style={styles.picture} />
      <Text numberOfLines={1} style={styles.goodsName}>
        {name}
      </Text>
      {isInquiry ? (
        <PriceOnRequest />
      ) : (
        <PriceText
          amount={priceFormat(price || min)}
          currency={formatMessage({id: 'components.shopItem.currency'})}
          decimals="texts"
          size={15}
        />
      )}
    </Tappable>
  );
}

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
