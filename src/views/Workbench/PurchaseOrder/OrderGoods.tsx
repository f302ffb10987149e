import {StyleSheet, Text, View} from 'react-native';
import type {PurchaseOrder, PurchaseOrderProduct} from '@/api/types/order';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useStores} from '@/stores';
import {priceText, unitPriceText} from './orderTexts';

/** What the goods of an order of each `type` come from. */
const SOURCES: Record<number, TextId | undefined> = {
  1: 'workbench.xjcg',
  2: 'workbench.xqcg',
  3: 'workbench.xhcg',
  4: 'workbench.cj',
  5: 'workbench.qdzc',
  6: 'workbench.cdxh',
  7: 'workbench.jfdh',
  8: 'workbench.qdjfdh',
};

/** What an order costs, and its goods; a tap shows all about them. */
export function OrderGoods({order}: {order: PurchaseOrder}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {productInfoStore} = useStores();
  const {fullAddress, phone, receiverName, pickUpAddress, type} = order;
  const source = SOURCES[type];

  function open(goods: PurchaseOrderProduct) {
    productInfoStore.setProductInfo({...goods, fullAddress, phone, receiverName, pickUpAddress, type});
    navigation.navigate('GoodsDetail');
  }

  const amounts = [
    ['workbench.shangpinzonge', order.amount],
    ['workbench.yunfei', order.freight],
    ['workbench.youhuidikou', order.preferentialDeduction],
  ] as const;
  return (
    <>
      <View style={styles.amounts}>
        <Text style={styles.paid}>
          {`${formatMessage({id: 'workbench.shifukuan'})}: `}
          <Text style={styles.sum}>{priceText(order.sumPrice, type)}</Text>
        </Text>
        <View style={styles.parts}>
          {amounts.map(([label, amount]) => (
            <View key={label} style={styles.part}>
              <Text style={styles.amount}>{priceText(amount, type)}</Text>
              <Text style={styles.label}>{formatMessage({id: label})}</Text>
            </View>
          ))}
        </View>
      </View>
      {order.orderProductRequests?.map((goods, position) => (
        <Tappable
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
          key={position}
          accessibilityRole="link"
          onPress={() => open(goods)}
          style={styles.goods}
        >
          <View style={styles.about}>
            <CardTitle>{goods.productName ?? ''}</CardTitle>
            {source && <Text style={styles.label}>{formatMessage({id: source})}</Text>}
            <Text style={styles.name}>{goods.productName}</Text>
            <View style={styles.figures}>
              <Text style={styles.label}>
                {formatMessage({id: 'workbench.caigoushuliang：'})}
                <Text style={styles.figure}>{goods.purchaseCount}</Text>
              </Text>
              <Text style={styles.label}>
                {formatMessage({id: 'workbench.danjia：'})}
                <Text style={styles.figure}>{unitPriceText(goods, type)}</Text>
              </Text>
            </View>
          </View>
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      ))}
    </>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    amounts: {...card, gap: margins['margin-m'], padding: paddings['padding-m']},
    paid: {fontSize: 14, color: fonts.black1},
    sum: {fontSize: 18, fontWeight: 'bold', color: colors.promotion},
    parts: {flexDirection: 'row'},
    part: {flex: 1, alignItems: 'center', gap: margins['margin-xxs']},
    amount: {fontSize: 14, fontWeight: '500', color: fonts.black1},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    goods: {
      ...card,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: paddings['padding-s'],
    },
    about: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    figures: {flexDirection: 'row', flexWrap: 'wrap', columnGap: margins['margin-l']},
    figure: {color: fonts.black1},
  });
