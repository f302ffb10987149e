import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {CommodityLogistics} from '@/api/types/commodity';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {Bookshelf} from '../frame/Bookshelf';
import type {DeliveryToRecord, StockAddress} from './useStockAddress';

/** The names of an area in one; a city that is a province of its own is named once. */
export function areaText({provinceName, cityName, districtName, streetName}: DeliveryToRecord) {
  const province = provinceName && cityName?.startsWith(provinceName) ? '' : provinceName;
  return joinTexts(province, cityName, districtName, streetName);
}

type Props = {
  logistics?: CommodityLogistics;
  delivery: Pick<StockAddress, 'stockAddress' | 'isDeliverable'>;
  onJump: () => void;
};

/** Where the goods would go and whether they get there, and where they come from. */
export function StockAddressCell({logistics, delivery, onJump}: Props) {
  const styles = useStyles(createStyles);
  const {stockAddress, isDeliverable} = delivery;
  const {deliveryType, sendAddress} = logistics ?? {};
  const {data: from} = useLoaded(
    () =>
      sendAddress ? PublicApi.getLogisticsMobileShipperAddressGet({id: String(sendAddress)}) : undefined,
    [sendAddress],
  );
  const fromText = [from?.provinceName, from?.cityName, from?.districtName].filter(Boolean).join(' | ');
  return (
    <>
      {Boolean(deliveryType) && deliveryType !== DELIVERY_TYPE_SELF_PICKUP && (
        <Bookshelf.Item
          isLink
          label={formatMessage({id: 'commodityMerge.components.stock.address'})}
          customStyle={styles.row}
          content={
            <View>
              {stockAddress && (
                <View style={styles.place}>
                  <View style={styles.pin}>
                    <Icons name="enviromento" size={12} color={science.fonts.black1} />
                  </View>
                  <Text style={styles.placeText}>{areaText(stockAddress)}</Text>
                </View>
              )}
              {!isDeliverable && (
                <Text style={styles.warning}>
                  {formatMessage({id: 'commodityMerge.components.stock.illegal'})}
                </Text>
              )}
            </View>
          }
          onPress={onJump}
        />
      )}
      {fromText !== '' && (
        <Bookshelf.Item
          label={formatMessage({id: 'commodityMerge.components.stock.shippingPlace'})}
          content={fromText}
        />
      )}
    </>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {alignItems: 'flex-start'},
    place: {flexDirection: 'row', gap: margins['margin-xxs']},
    pin: {height: 18, justifyContent: 'center'},
    placeText: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black1},
    warning: {fontSize: 12, lineHeight: 18, color: colors.notification},
  });
