import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {DeliveryBatch} from '@/api/types/afterSale';
import {Copy} from '@/components/Copy';
import {Descriptions} from '@/components/Descriptions';
import {Icons, ThemeColor} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {kindText} from '../kindText';
import type {BatchPage} from './batchPages';
import {ShipmentPopup} from './ShipmentPopup';

type Props = {batch: DeliveryBatch; page: BatchPage; isActive: boolean};

/** One delivery of an application: its number and state, by whom it comes, when and from where. */
export function BatchCard({batch, page, isActive}: Props) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {deliveryNo, logisticsOrderNo, logisticsName, deliveryTime, storageTime} = batch;
  const number = deliveryNo || logisticsOrderNo;
  const facts = page.isReceiver
    ? [
        [kindText(page.kind, 'shop.service.send'), deliveryTime],
        [kindText(page.kind, 'shop.service.receipt'), storageTime],
      ]
    : [
        [formatMessage({id: 'shop.send.time'}), deliveryTime],
        [formatMessage({id: 'shop.send.address'}), batch.shipperFullAddress],
      ];
  // Before it is sent there is nothing to tell of its journey.
  const known = facts.filter(([, value]) => value);
  return (
    <View style={[styles.card, isActive && styles.active]}>
      <View style={styles.line}>
        <View style={styles.number}>
          <Text style={styles.title}>{number}</Text>
          {Boolean(number) && <Copy text={number} />}
        </View>
        <Text style={styles.state}>{batch.innerStatusName}</Text>
      </View>
      <Tappable
        accessibilityLabel={kindText(page.kind, 'shop.send.info')}
        hitSlop={8}
        onPress={() => setIsOpen(true)}
        style={styles.line}
      >
        {logisticsName ? (
          <TagLabel round mode="inner" name={logisticsName} />
        ) : (
          <Text style={styles.info}>{kindText(page.kind, 'shop.send.info')}</Text>
        )}
        <Icons name="right" size={14} color={science.fonts.black3} />
      </Tappable>
      {known.length > 0 && (
        <Descriptions column={1}>
          {known.map(([label, value]) => (
            <Descriptions.Item key={label} label={label}>
              {value}
            </Descriptions.Item>
          ))}
        </Descriptions>
      )}
      <ShipmentPopup batch={batch} page={page} visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: 8,
      backgroundColor: colors.card,
    },
    active: {borderColor: colors.primary},
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    number: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {flexShrink: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    state: {fontSize: 12, color: ThemeColor.orange[5]},
    info: {fontSize: 12, color: fonts.black2},
  });
