import {StyleSheet, View} from 'react-native';
import type {DeliveryBatch} from '@/api/types/afterSale';
import {Cell, CellItem} from '@/components/Cell';
import {Popup} from '@/components/Popup';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {kindText} from '../kindText';
import type {BatchPage} from './batchPages';

type Props = {batch: DeliveryBatch; page: BatchPage; visible: boolean; onClose: () => void};

/** How a delivery travels and how it arrived, with the ways to its documents and its tracking. */
export function ShipmentPopup({batch, page, visible, onClose}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {kind, isReceiver = false} = page;
  const {logisticsId, logisticsOrderNo} = batch;

  function openNote(returnDeliveryId?: number) {
    onClose();
    navigation.navigate(kind === 'refund' ? 'ReturnInvoiceDetail' : 'ExchangeInvoiceDetail', {
      returnDeliveryId,
    });
  }
  function openJourney() {
    onClose();
    if (logisticsId) navigation.navigate('LogisticsBillDetail', {logisticsId});
    else if (logisticsOrderNo) navigation.navigate('KuaiDi100', {nu: logisticsOrderNo});
  }

  // What isn't known yet takes no line.
  const row = (title: string, value?: string, open?: false | (() => void)) =>
    Boolean(value || open) && (
      <CellItem
        clickable={Boolean(open)}
        hasArrow={Boolean(open)}
        title={title}
        value={value}
        onPress={open || undefined}
      />
    );
  // The receiver finds the vendor's own logistics order nowhere, but he can follow the parcel.
  const canFollow = isReceiver ? logisticsOrderNo && !logisticsId : logisticsOrderNo || logisticsId;

  return (
    <Popup useModal title={kindText(kind, 'shop.send.info')} visible={visible} onClose={onClose}>
      <View style={styles.groups}>
        <SectionCard ribbon title={kindText(kind, 'shop.send.info')} bodyStyle={styles.rows}>
          <Cell>
            {row(
              kindText(kind, 'shop.send.sendOdd'),
              batch.deliveryNo,
              !isReceiver && Boolean(batch.deliveryNoId) && (() => openNote(batch.deliveryNoId)),
            )}
            {row(formatMessage({id: 'shop.send.time'}), batch.deliveryTime)}
            {row(formatMessage({id: 'shop.send.odd'}), logisticsOrderNo, Boolean(canFollow) && openJourney)}
            {row(formatMessage({id: 'shop.send.company'}), batch.logisticsName)}
          </Cell>
        </SectionCard>
        {Boolean(batch.storageNo || batch.storageTime) && (
          <SectionCard ribbon title={kindText(kind, 'shop.send.introductionInfo')} bodyStyle={styles.rows}>
            <Cell>
              {row(
                kindText(kind, 'shop.send.introductionOdd'),
                batch.storageNo,
                isReceiver && Boolean(batch.storageId) && (() => openNote(batch.storageId)),
              )}
              {row(formatMessage({id: 'shop.send.introductionTime'}), batch.storageTime)}
            </Cell>
          </SectionCard>
        )}
      </View>
    </Popup>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    groups: {paddingBottom: paddings['padding-l']},
    rows: {padding: 0},
  });
