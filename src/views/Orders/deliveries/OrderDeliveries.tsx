import {useLayoutEffect, useRef} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {BuyerOrderDelivery} from '@/api/types/order';
import {type Theme, useStyles} from '@/components/theme';
import {margins, paddings} from '@/components/theme/spacing';
import {formatMessage} from '@/services/text';
import {DeliveredGoods} from './DeliveredGoods';
import {DeliveryCard} from './DeliveryCard';

type Props = {
  deliveries: BuyerOrderDelivery[];
  /** The place of the one whose goods show. */
  chosen: number;
  onChoose: (place: number) => void;
};

/** Of a card among several where the screen has room for it, and between them. */
const WIDTH = 322;
const GAP = margins['margin-xs'];

/** In how many parcels an order comes, and what has come of each. */
export function OrderDeliveries({deliveries, chosen, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const delivery = deliveries[chosen] ?? deliveries[0];
  const strip = useRef<ScrollView>(null);
  const width = Math.min(WIDTH, useWindowDimensions().width - 2 * paddings['padding-m']);
  const x = chosen * (width + GAP);
  const start = useRef({x, y: 0}).current;
  const isDrawn = useRef(false);
  // The browser knows no first offset. A card that is chosen by its edge comes into view.
  useLayoutEffect(() => {
    strip.current?.scrollTo({x, animated: isDrawn.current});
    isDrawn.current = true;
  }, [x]);
  if (!delivery) return null;
  return (
    <>
      {deliveries.length === 1 ? (
        <DeliveryCard delivery={delivery} isChosen onPress={() => onChoose(0)} />
      ) : (
        <ScrollView
          ref={strip}
          horizontal
          contentOffset={start}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {deliveries.map((entry, place) => (
            <View key={entry.batchNo} style={{width}}>
              <DeliveryCard delivery={entry} isChosen={entry === delivery} onPress={() => onChoose(place)} />
            </View>
          ))}
        </ScrollView>
      )}
      {Boolean(delivery.selfCode) && (
        <View style={styles.pickup}>
          <Text style={styles.pickupTitle}>{formatMessage({id: 'shop.zitima'})}</Text>
          <Text selectable style={styles.code}>
            {delivery.selfCode}
          </Text>
          <Text style={styles.note}>{formatMessage({id: 'shop.bufenshangpingweiziti'})}</Text>
        </View>
      )}
      {(delivery.products ?? []).map(product => (
        <DeliveredGoods key={product.deliveryProductId} product={product} />
      ))}
    </>
  );
}

const createStyles = ({card, colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    strip: {gap: GAP},
    pickup: {...card, alignItems: 'center', gap: margins['margin-xxs'], padding: paddings['padding-m']},
    pickupTitle: {fontSize: 14, color: fonts.black1},
    code: {fontSize: 28, lineHeight: 36, fontWeight: '600', letterSpacing: 2, color: colors.primary},
    note: {fontSize: 12, color: fonts.black3},
  });
