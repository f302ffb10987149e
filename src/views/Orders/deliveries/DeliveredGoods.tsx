import {StyleSheet, Text, View} from 'react-native';
import type {BuyerOrderDelivery} from '@/api/types/order';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, perUnit, withColon} from '@/services/text';

type Props = {product: BuyerOrderDelivery['products'][number]};

/** Goods of a parcel: how many were sent, and how many of them have come. */
export function DeliveredGoods({product}: Props) {
  const styles = useStyles(createStyles);
  const {logo, name, spec, unit, delivered, received} = product;
  const share = delivered ? Math.min(1, (received ?? 0) / delivered) : 0;
  const figure = (label: 'order.detailInfo.deliverNum' | 'order.detailInfo.receiptNum', count: number) => (
    <Text style={styles.figure}>
      {withColon(perUnit(formatMessage({id: label}).trim(), unit))}
      <Text style={styles.count}>{count ?? 0}</Text>
    </Text>
  );
  return (
    <View style={styles.card}>
      <View style={styles.goods}>
        <PreviewImage source={logo} width={48} height={48} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          {Boolean(spec) && (
            <Text numberOfLines={1} style={styles.spec}>
              {spec}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.figures}>
        {figure('order.detailInfo.deliverNum', delivered)}
        {figure('order.detailInfo.receiptNum', received)}
      </View>
      <View style={styles.track}>
        <View style={[styles.way, {width: `${share * 100}%`}]} />
        <Icons
          type="feather"
          name="truck"
          size={16}
          color={science.colors.primary}
          style={share === 1 && styles.arrived}
        />
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    goods: {flexDirection: 'row', gap: margins['margin-xs']},
    texts: {flex: 1, gap: 2},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    spec: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    figures: {flexDirection: 'row', gap: margins['margin-xs']},
    figure: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black3},
    count: {color: fonts.black1},
    track: {
      height: 4,
      marginVertical: 6,
      flexDirection: 'row',
      alignItems: 'center',
      borderRadius: 2,
      backgroundColor: colors.line,
    },
    // The lorry stays within the card.
    arrived: {marginLeft: -16},
    way: {height: 4, borderRadius: 2, backgroundColor: colors.primary},
  });
