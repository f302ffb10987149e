import {StyleSheet, Text, TextInput, View} from 'react-native';
import type {DeliveryDateRules} from '@/api/types/order';
import {CellItem} from '@/components/Cell';
import {deliveryTimeText} from '@/components/DeliveryTimePopup';
import {deliveryLabel} from '@/components/DeliveryTypePopup';
import {PreviewImage} from '@/components/PreviewImage';
import {science, type Theme, useStyles} from '@/components/theme';
import {DELIVERY_TYPE_NO_DELIVERY} from '@/services/order/constants';
import type {DeliveryTypeChoice} from '@/services/order/delivery';
import type {OrderLine} from '@/services/order/lines';
import {type Mall, vendorNameOf} from '@/services/order/orderBody';
import {formatMessage, joinTexts} from '@/services/text';
import {deliveryGroupsOf} from './deliveryGroups';
import {OrderGoods} from './OrderGoods';
import {PictureRow} from './PictureRow';

type Props = {
  mall: Mall | null;
  /** The vendor's goods, at least one. */
  lines: OrderLine[];
  choice?: DeliveryTypeChoice;
  dates?: DeliveryDateRules;
  /** Those of the goods that can't reach the buyer. */
  outOfReach: OrderLine[];
  onShowGoods: (lines: OrderLine[]) => void;
  onShowDelivery: (line: OrderLine) => void;
  onShowTime: () => void;
  onRemark: (remark: string) => void;
};

/** What the buyer has from one vendor, how and when it comes, and a word to the vendor. */
export function VendorGoodsCard(props: Props) {
  const {mall, lines, choice, dates, outOfReach, onShowGoods, onShowDelivery, onShowTime, onRemark} = props;
  const styles = useStyles(createStyles);
  const [first] = lines;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <PreviewImage source={first.storeLogo || mall?.shopLogo} width={20} height={20} />
        <Text numberOfLines={1} style={styles.shop}>
          {vendorNameOf(mall, first.storeName || first.memberName)}
        </Text>
      </View>
      {deliveryGroupsOf(lines).map(group => (
        <View key={group.kind}>
          {lines.length > 1 ? (
            <PictureRow group={group} onPress={() => onShowGoods(group.lines)} />
          ) : (
            <OrderGoods line={first} />
          )}
          <CellItem
            title={formatMessage({id: 'confirmOrder.distribution'})}
            value={deliveryLabel(group.kind, choice)}
            placeholder={formatMessage({id: 'confirmOrder.not-yet'})}
            hasArrow={group.kind !== DELIVERY_TYPE_NO_DELIVERY}
            clickable={group.kind !== DELIVERY_TYPE_NO_DELIVERY}
            onPress={() => onShowDelivery(group.lines[0])}
          />
          {group.lines
            .filter(line => outOfReach.includes(line))
            .map(({skuId, name}) => (
              <Text key={skuId} accessibilityRole="alert" style={styles.fault}>
                {formatMessage({id: 'confirmOrder.not-there', name})}
              </Text>
            ))}
        </View>
      ))}
      {dates?.appointmentDay && (
        <CellItem
          clickable
          hasArrow
          title={formatMessage({id: 'confirmOrder.receivery-time'})}
          value={
            first.delivery &&
            joinTexts(
              formatMessage({id: 'confirmOrder.estimate'}),
              deliveryTimeText(first.delivery, dates),
              formatMessage({id: 'confirmOrder.estimate2'}),
            )
          }
          placeholder={formatMessage({id: 'confirmOrder.receiving-time'})}
          onPress={onShowTime}
        />
      )}
      <View style={styles.remark}>
        <Text style={styles.remarkLabel}>{formatMessage({id: 'confirmOrder.leaving-message'})}</Text>
        <TextInput
          multiline
          numberOfLines={2}
          accessibilityLabel={formatMessage({id: 'confirmOrder.leaving-message'})}
          placeholder={formatMessage({id: 'confirmOrder.leaving-input'})}
          placeholderTextColor={science.fonts.black4}
          value={first.remark ?? ''}
          onChangeText={onRemark}
          style={styles.input}
        />
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, padding: paddings['padding-s']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginBottom: margins['margin-s'],
    },
    shop: {flex: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    fault: {marginBottom: margins['margin-xs'], fontSize: 12, lineHeight: 18, color: colors.fault},
    remark: {flexDirection: 'row', gap: margins['margin-s'], paddingTop: 15},
    remarkLabel: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    input: {
      flex: 1,
      minHeight: 44,
      padding: 0,
      fontSize: 14,
      lineHeight: 20,
      textAlignVertical: 'top',
      color: fonts.black1,
    },
  });
