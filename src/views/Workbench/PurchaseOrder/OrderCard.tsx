import {StyleSheet, Text, View} from 'react-native';
import type {PurchaseOrderRow} from '@/api/types/order';
import {Badge, type BadgeColor} from '@/components/Badge';
import {PartnerLine} from '@/components/PartnerLine';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {ORDER_TYPE} from '@/services/order/constants';
import {formatMessage, type TextId} from '@/services/text';
import {headLineOf, priceText, unitPriceText} from './orderTexts';

type Props = {
  order: PurchaseOrderRow;
  state?: {color: BadgeColor; text: string};
  /** Before the amount. */
  totalLabel?: TextId;
};

/** A purchase order in a list: from whom, which goods, and what it costs. */
export function OrderCard({
  order,
  state,
  totalLabel = 'workbench.purchaseOrder.common.listItem.totalText',
}: Props) {
  const styles = useStyles(createStyles);
  const {logoUrl, supplyMembersName, productDateilss, type, sumPrice} = order;
  const goods = productDateilss ?? [];
  const kind = ORDER_TYPE[type];
  return (
    <View style={styles.card}>
      <PartnerLine logo={logoUrl} name={supplyMembersName} state={state && <Badge {...state} />} />
      {goods.length > 0 && (
        <View style={styles.summary}>
          <PreviewImage source={goods[0].imgUrl} width={48} height={48} />
          <View style={styles.about}>
            <Text numberOfLines={2} style={styles.goodsName}>
              {headLineOf(goods)}
            </Text>
            {kind && <Text style={styles.small}>{formatMessage({id: kind})}</Text>}
          </View>
        </View>
      )}
      <View style={styles.lines}>
        {goods.map(({productName, price, unit, purchaseCount}, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
          <View key={position} style={styles.line}>
            <View style={styles.about}>
              <Text style={styles.lineName}>{productName}</Text>
              <Text style={styles.small}>{unitPriceText({price, unit}, type)}</Text>
            </View>
            <Text style={styles.small}>{purchaseCount && `x${purchaseCount}`}</Text>
          </View>
        ))}
      </View>
      <Text style={styles.total}>
        {formatMessage({id: totalLabel})}
        <Text style={styles.sum}>{priceText(sumPrice, type)}</Text>
      </Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {gap: margins['margin-s'], paddingVertical: paddings['padding-s']},
    summary: {flexDirection: 'row', gap: margins['margin-xs']},
    about: {flex: 1, gap: margins['margin-xxs']},
    goodsName: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    lines: {gap: margins['margin-xxs']},
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    lineName: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    small: {fontSize: 12, color: fonts.black3},
    total: {fontSize: 12, textAlign: 'right', color: fonts.black2},
    sum: {fontSize: 16, fontWeight: 'bold', color: colors.promotion},
  });
