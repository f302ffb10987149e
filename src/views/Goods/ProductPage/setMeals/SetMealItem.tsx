/*
 * Draws one set meal as a card: its goods in a row that scrolls sideways, and below them the
 * number of pieces, the price, the saving and a button to add the meal to the cart. SetMealItem
 * only shows what it is given; adding is left to onAdd, and its progress comes back as isAdding.
 * MealGoods draws each of the goods and opens the product page of those that aren't current.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {SetMeal} from '@/api/types/marketing';
import {DetailButton} from '@/components/DetailButton';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {PRICE_TYPE_SPOT} from '@/services/order/constants';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage} from '@/services/text';
import {useCartName} from '../useCartName';

/**
 * Taken from the element type of goodsList, so it follows the API type without a second
 * declaration.
 */
type Goods = SetMeal['goodsList'][number];
/**
 * The caller owns the adding: it sets isAdding for the meal in question, and the button shows that
 * as loading.
 */
type Props = {meal: SetMeal; isAdding: boolean; onAdd: () => void};

/** One set meal: its goods, what they cost together, and what that saves. */
export const SetMealItem = observer(function SetMealItem({meal, isAdding, onAdd}: Props) {
  const styles = useStyles(createStyles);
  // The button's label comes from this hook rather than from a fixed message here.
  const {cartAddName} = useCartName();
  const {groupNo, goodsList, totalNum, totalAmount, discountAmount} = meal;
  // The first of the goods is taken as the current one by its place, not by comparing SKUs, so the
  // order of goodsList matters: sorted otherwise, the mark would sit on the wrong goods and the
  // current ones would become a link.
  return (
    <SectionCard title={`${formatMessage({id: 'stocksSourcing.youhuitaocan'})} ${groupNo}`}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.goodsList}>
        {goodsList.map((goods, index) => (
          <MealGoods key={goods.skuId} goods={goods} isCurrent={index === 0} />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <View style={styles.deal}>
          <Text style={styles.aside}>
            {formatMessage({id: 'stocksSourcing.packages.total', quantity: totalNum})}
          </Text>
          <View style={styles.price}>
            <Text style={styles.label}>{`${formatMessage({id: 'stocksSourcing.packages.price'})}:`}</Text>
            <PriceText amount={totalAmount} size={16} />
            <Text style={styles.saved}>
              {formatMessage({id: 'stocksSourcing.packages.save', amount: discountAmount})}
            </Text>
          </View>
        </View>
        <DetailButton type="primary" size="small" loading={isAdding} onPress={onAdd}>
          {cartAddName}
        </DetailButton>
      </View>
    </SectionCard>
  );
});

/** The goods on screen lead the set meal; the others have a page to open. */
function MealGoods({goods, isCurrent}: {goods: Goods; isCurrent: boolean}) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  const {productId, skuId, productName, productImgUrl, num, type} = goods;
  // Built before the choice of wrapper, so current and other goods share one layout. The mark on
  // the picture is the only difference: the current goods carry a label, the others their
  // quantity, such as "x2" for a num of 2. The type line is left out when it is empty.
  const card = (
    <>
      <View>
        <PreviewImage source={productImgUrl} width={88} height={88} />
        <Text style={[styles.mark, isCurrent ? styles.current : styles.count]}>
          {isCurrent ? formatMessage({id: 'stocksSourcing.dangqianshangpin'}) : `x${num}`}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {productName}
      </Text>
      {Boolean(type) && (
        <Text numberOfLines={1} style={styles.aside}>
          {type}
        </Text>
      )}
    </>
  );
  // The current goods get no link, as it would lead to the page that is already open.
  if (isCurrent) return <View style={styles.goods}>{card}</View>;
  // Opens the product page with the spot price type for all goods of a meal. The name and picture
  // already loaded here are passed along as card, next to the ids.
  const open = () =>
    jmpProductDetail(PRICE_TYPE_SPOT, {
      commodityId: productId,
      skuId,
      card: {name: productName, picture: productImgUrl},
    });
  return (
    <Tappable accessibilityRole="link" onPress={open} style={styles.goods}>
      {card}
    </Tappable>
  );
}

/**
 * A card is as wide as its picture, 88, so a long name is cut to that width. The mark takes its
 * place and colours from mark, and current or count comes after it in the style array: current
 * therefore replaces the dark background with the primary colour and sits at the left, while count
 * keeps the dark one at the right. Each rounds the corner on the picture's edge and the one
 * diagonally opposite.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    goodsList: {gap: margins['margin-s']},
    goods: {width: 88, gap: margins['margin-xxs']},
    mark: {
      position: 'absolute',
      bottom: 0,
      paddingHorizontal: paddings['padding-xxs'],
      fontSize: 10,
      lineHeight: 16,
      color: '#FFFFFF',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    current: {left: 0, borderTopRightRadius: 4, borderBottomLeftRadius: 4, backgroundColor: colors.primary},
    count: {right: 0, borderTopLeftRadius: 4, borderBottomRightRadius: 4},
    name: {fontSize: 12, lineHeight: 18, color: fonts.black1},
    aside: {fontSize: 11, color: fonts.black3},
    foot: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: margins['margin-xs'],
      marginTop: margins['margin-s'],
    },
    deal: {flex: 1, gap: margins['margin-xxs']},
    price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: margins['margin-xxs']},
    label: {fontSize: 12, color: fonts.black1},
    saved: {
      paddingHorizontal: paddings['padding-xxs'],
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 16,
      color: '#FFFFFF',
      backgroundColor: colors.primary,
    },
  });
