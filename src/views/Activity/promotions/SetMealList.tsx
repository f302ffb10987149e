/*
 * Renders a card for each of the goods, with one offer per set: the goods in it, what they cost
 * apart and the price of the set. No order is made here, since opening and buying both hand the
 * goods to the caller.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CompanionGoods} from '@/api/types/marketing';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {addMoney, roundMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts, type TextId} from '@/services/text';
import type {PromotionGoods} from '../promotionGoods';
import {OfferCard} from './OfferCard';

type Props = {
  dataSource: PromotionGoods[];
  /** The goods, or the buy button of one of their sets, have been tapped. */
  onClick: (goods: PromotionGoods) => void;
};

/** Goods that are cheaper together with a set of others. */
export function SetMealList({dataSource, onClick}: Props) {
  // The price adds up the goods themselves and their companions, while the discount is the group
  // price as it comes. Goods at 19.9 with one companion at 19.9 and one without a price show 39.8
  // beside a set price of 35.
  return dataSource.map(goods => (
    <OfferCard
      key={goods.id}
      goods={goods}
      offers={(goods.companions ?? []).map(
        ({goodsSubsidiaryGroupDetailsList: companions, groupPrice}, index) => ({
          title: setName(index),
          content: <SetGoods companions={companions} />,
          price: roundMoney(addMoney(...[goods, ...companions].map(({price}) => price))),
          discount: groupPrice,
        }),
      )}
      onOpen={() => onClick(goods)}
      onBuy={() => onClick(goods)}
    />
  ));
}

/** "套餐一". Numerals go up to ten; further sets are numbered in digits. */
function setName(index: number): string {
  // The index starts at 0, so text 0 is "一". Where no text exists for an index, the default counts
  // from 1: index 10 reads "11".
  const id = `components.commodity.list.groupnoToText.${index}` as TextId;
  const numeral = formatMessage({id, defaultMessage: String(index + 1)});
  return joinTexts(formatMessage({id: 'components.commodity.list.group'}), numeral);
}

function SetGoods({companions}: {companions: CompanionGoods[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <View style={styles.goods}>
      {companions.map(({id, productId, skuId, productName, productImgUrl}) => (
        <Tappable
          key={id}
          accessibilityRole="link"
          onPress={() => navigation.navigate('StocksSourcingDetail', {commodityId: productId, skuId})}
          style={styles.cell}
        >
          <PreviewImage source={productImgUrl} width="100%" height={104} />
          <Text numberOfLines={1} style={styles.name}>
            {productName}
          </Text>
        </Tappable>
      ))}
    </View>
  );
}

/**
 * The negative margin cancels the cells' outer padding, so the grid lines up with the card's edges
 * and neighbours stand 6 apart.
 */
const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    goods: {flexDirection: 'row', flexWrap: 'wrap', margin: -3},
    cell: {width: '33.33%', padding: 3, gap: 4},
    name: {fontSize: 12, fontWeight: '600', color: fonts.black1},
  });
