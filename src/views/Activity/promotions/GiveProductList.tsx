/*
 * Renders a card for each of the goods, with one offer per gift group and the quantity kept in
 * GiftOffers. Tapping the goods is left to the caller, while tapping a gift opens that gift's own
 * detail page. Buying asks for the goods and the gifts of all groups in one request, and
 * goodsGiftLine then builds a single order line from the answer.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CompanionGoods} from '@/api/types/marketing';
import {PreviewImage} from '@/components/PreviewImage';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {multiplyMoney, roundMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {isByAmount, type PromotionGoods} from '../promotionGoods';
import {GiftOffers} from './GiftOffers';
import {goodsGiftLine} from './orderLines';
import {useBuyAtOnce} from './useBuyAtOnce';

type Props = {
  dataSource: PromotionGoods[];
  belongType: number;
  /** The goods that earn the gifts have been tapped. */
  onClick: (goods: PromotionGoods) => void;
};

/** Goods that earn other goods. */
export function GiveProductList({dataSource, belongType, onClick}: Props) {
  // One buy function serves the whole list; which goods are meant comes with the purchase passed
  // to it.
  const buy = useBuyAtOnce();
  return dataSource.map(goods => {
    const {id, skuId, companions = []} = goods;
    // A missing or unreadable price counts as 0, so the totals stay numbers. It also stands in for
    // a group that has no price of its own.
    const price = Number(goods.price) || 0;
    const threshold = isByAmount(goods) ? 'discount.gift.amount' : 'discount.gift.pieces';
    // Gifts of every threshold are collected, whatever quantity is chosen. A SKU may turn up
    // twice, as 21 does in groups of 21 and of 21 and 99; findSkus drops the repeat before asking.
    const gifts = companions.flatMap(group => group.goodsSubsidiaryGroupDetailsList);
    // Both totals grow with the quantity. At a price of 19.9, a group price of 18 and two pieces,
    // the offer shows 39.8 and 36. If the group price is missing or 0, both come out the same.
    return (
      <GiftOffers
        key={id}
        goods={goods}
        offersFor={count =>
          companions.map(({limitValue, groupPrice, goodsSubsidiaryGroupDetailsList}) => ({
            title: formatMessage({
              id: 'components.commodity.list.full.3',
              data: formatMessage({id: threshold, data: limitValue}),
              unit: '',
            }),
            content: <Gifts gifts={goodsSubsidiaryGroupDetailsList} />,
            price: roundMoney(multiplyMoney(price, count)),
            discount: roundMoney(multiplyMoney(groupPrice || price, count)),
          }))
        }
        onOpen={() => onClick(goods)}
        onBuy={count =>
          buy({
            skuIds: [skuId],
            giftIds: gifts.map(gift => gift.skuId),
            // The full map is passed on because the line describes the gifts too, and their
            // records came with the same request.
            toLine: (sku, skus) => goodsGiftLine(sku, {goods, count, belongType}, skus),
          })
        }
      />
    );
  });
}

/**
 * The gifts of one threshold. The badge over each picture tells how many pieces of it are given.
 */
function Gifts({gifts}: {gifts: CompanionGoods[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {gifts.map(({id, productId, skuId, productName, productImgUrl, price, num}) => (
        <Tappable
          key={id}
          accessibilityRole="link"
          accessibilityLabel={productName}
          onPress={() => navigation.navigate('StocksSourcingDetail', {commodityId: productId, skuId})}
          style={styles.gift}
        >
          <View>
            <PreviewImage source={productImgUrl} width={104} height={104} />
            <Text style={styles.count}>{formatMessage({id: 'discount.gift.count', data: num})}</Text>
          </View>
          <TagLabel
            round
            type="danger"
            name={formatMessage({id: 'components.commodity.list.original', data: price})}
          />
        </Tappable>
      ))}
    </ScrollView>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    strip: {gap: paddings['padding-xs']},
    gift: {alignItems: 'flex-start', gap: 4},
    count: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      borderBottomLeftRadius: 4,
      borderBottomRightRadius: 4,
      fontSize: 12,
      lineHeight: 20,
      textAlign: 'center',
      color: colors.background,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
  });
