import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {PurchaseOrderProduct} from '@/api/types/order';
import {GoodsLine} from '@/components/GoodsLine';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {formatMessage, joinTexts, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {DeliveryNote} from './DeliveryNote';

type Props = {line: PurchaseOrderProduct; onCount: (count: number) => void};

/** The words for each way of delivery. */
const DELIVERY: Record<number, [name: TextId, description: TextId] | undefined> = {
  1: ['shop.way.logistics', 'shop.way.commodity_logistics'],
  2: ['shop.way.bring', 'shop.way.commodity_bring'],
  3: ['shop.way.no', 'shop.way.commodity_wxps'],
};

/** Goods of an order that is being written, whose quantity can be changed. */
export function OrderLine({line, onCount}: Props) {
  const styles = useStyles(createStyles);
  const {imgUrl, productName, price, unit, purchaseCount, logistics} = line;
  const kind = Number(logistics?.deliveryType ?? line.deliveryType);
  const delivery = DELIVERY[kind];
  const isPickedUp = kind === DELIVERY_TYPE_SELF_PICKUP;
  const placeId = logistics?.sendAddress;
  const {data: place} = useLoaded(
    () => (isPickedUp && placeId ? PublicApi.getLogisticsShipperAddressGet({id: placeId}) : undefined),
    [isPickedUp, placeId],
  );
  return (
    <View style={styles.line}>
      <GoodsLine
        picture={imgUrl}
        pictureSize={72}
        name={productName}
        price={price}
        unit={unit}
        count={<Stepper value={purchaseCount} onCount={onCount} />}
      />
      {delivery && (
        <DeliveryNote way={formatMessage({id: delivery[0]})} description={formatMessage({id: delivery[1]})} />
      )}
      {place && (
        <Text style={styles.place}>
          {joinTexts(place.provinceName, place.cityName, place.districtName, place.address)}
        </Text>
      )}
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    line: {gap: margins['margin-xs']},
    place: {fontSize: 12, lineHeight: 18, color: fonts.black2},
  });
