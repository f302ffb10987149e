/*
 * Renders a card for each of the goods and turns each of their coupon groups into one offer.
 * GiftOffers keeps the quantity and calls offersFor with it on every render, so the prices follow
 * the stepper. Buying hands the SKU and a line builder to useBuyAtOnce, which fetches the SKU
 * record before couponGiftLine makes the order line.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {GivenCouponGroup} from '@/api/types/marketing';
import {PriceText} from '@/components/Price';
import {TagLabel} from '@/components/TagLabel';
import {science, type Theme, useStyles} from '@/components/theme';
import {multiplyMoney, roundMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {isByAmount, type PromotionGoods} from '../promotionGoods';
import {GiftOffers} from './GiftOffers';
import {couponGiftLine} from './orderLines';
import {useBuyAtOnce} from './useBuyAtOnce';

type Props = {dataSource: PromotionGoods[]; belongType: number};

/** Goods that earn coupons. */
export function GiveCouponList({dataSource, belongType}: Props) {
  // Both hooks run once above the map and are shared by the cards, because hooks may not be called
  // in a loop whose length can change.
  const navigation = usePageNavigation();
  const buy = useBuyAtOnce();
  return dataSource.map(goods => {
    // Goods without coupons yield an empty offer list, and the card then shows them with no tabs,
    // total or buy button.
    const {id, productId, skuId, price, coupons = []} = goods;
    // Decides whether limitValue reads as money or as pieces. A limit of 100 by amount becomes
    // "满100元获赠".
    const threshold = isByAmount(goods) ? 'discount.gift.amount' : 'discount.gift.pieces';
    return (
      <GiftOffers
        key={id}
        goods={goods}
        offersFor={count =>
          coupons.map(({limitValue, list}) => ({
            title: formatMessage({
              id: 'components.commodity.list.full.1',
              data: formatMessage({id: threshold, data: limitValue}),
              unit: '',
            }),
            content: <Coupons list={list} />,
            price: roundMoney(multiplyMoney(price, count)),
          }))
        }
        onOpen={() => navigation.navigate('StocksSourcingDetail', {commodityId: productId, skuId})}
        onBuy={count =>
          buy({skuIds: [skuId], toLine: sku => couponGiftLine(sku, {goods, count, belongType})})
        }
      />
    );
  });
}

/**
 * The coupons of a single threshold, in a strip that scrolls sideways when they are wider than the
 * card.
 */
function Coupons({list}: Pick<GivenCouponGroup, 'list'>) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {list.map(({id, denomination, useConditionMoney, typeName}) => (
        <View key={id} style={styles.coupon}>
          <PriceText amount={denomination} decimals="texts" size={24} />
          <Text style={styles.condition}>
            {formatMessage({id: 'components.commodity.list.full.2', data: useConditionMoney})}
          </Text>
          <TagLabel name={typeName} mode="inner" color={science.colors.promotion} innerTextColor="#FFFFFF" />
        </View>
      ))}
    </ScrollView>
  );
}

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    strip: {gap: paddings['padding-xs']},
    coupon: {
      minWidth: 104,
      alignItems: 'center',
      gap: 4,
      borderRadius: 8,
      padding: paddings['padding-xs'],
      backgroundColor: '#FFF0F2',
    },
    condition: {fontSize: 12, color: fonts.black2},
  });
