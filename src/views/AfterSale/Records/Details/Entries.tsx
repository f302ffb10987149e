import {type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {EntryIcon, type EntryIconName} from '@/components/EntryIcon';
import {Grid} from '@/components/Grid';
import {InfoList, type InfoRow} from '@/components/InfoList';
import {Popup} from '@/components/Popup';
import {SectionCard} from '@/components/SectionCard';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {kindText} from '../../kindText';
import {returnAddressRows} from '../../returnAddressRows';

const GOES_NOWHERE = 3;
const INFO: Record<AfterSaleKind, TextId> = {
  refund: 'shop.retreat.application',
  exchange: 'shop.replace.application',
  repair: 'shop.repair.application',
};

/** The ways on from an application: its deliveries, its number and time, where the goods go back to, its files. */
export function Entries({kind, record}: {kind: AfterSaleKind; record: Applications[AfterSaleKind]}) {
  const navigation = usePageNavigation();
  const [popup, setPopup] = useState<'application' | 'address'>();
  const files = record.faultFileList ?? [];
  const back = 'returnGoodsAddress' in record ? record.returnGoodsAddress : undefined;
  const goesBack = Boolean(back?.deliveryType) && back?.deliveryType !== GOES_NOWHERE;

  const entry = (icon: EntryIconName, title: TextId, open: () => void) => (
    <Grid.Item
      key={title}
      borderLeft={false}
      contentStyle={styles.entry}
      customRenderIcon={<EntryIcon name={icon} />}
      title={formatMessage({id: title})}
      onClick={open}
    />
  );
  const panel = (name: typeof popup, title: string, rows: InfoRow[]): ReactNode => (
    <Popup useModal title={title} visible={popup === name} onClose={() => setPopup(undefined)}>
      <InfoList dataSource={rows} />
    </Popup>
  );

  return (
    <SectionCard bodyStyle={styles.body}>
      <Grid column={4} border={false}>
        {'returnDeliveryGoodsList' in record &&
          record.returnDeliveryGoodsList?.length > 0 &&
          entry('receipt', 'shop.retreat.detail', () =>
            'returnId' in record
              ? navigation.navigate('RefundDeliveryDetails', {returnId: record.returnId})
              : navigation.navigate('ExchangeRefundDeliveryDetails', {replaceId: record.replaceId}),
          )}
        {'replaceDeliveryGoodsList' in record &&
          record.replaceDeliveryGoodsList?.length > 0 &&
          entry('exchange', 'shop.replace.detail', () =>
            navigation.navigate('ExchangeReceivedDetails', {replaceId: record.replaceId}),
          )}
        {entry('demand', INFO[kind], () => setPopup('application'))}
        {goesBack && entry('address', 'shop.info.back', () => setPopup('address'))}
        {files.length > 0 &&
          entry('invoice', 'shop.info.associated', () =>
            navigation.navigate('VoucherList', {dataSource: files.map(({filePath}) => filePath)}),
          )}
      </Grid>
      {panel('application', kindText(kind, 'shop.application.info'), [
        {
          label: kindText(kind, 'shop.application.odd'),
          extra: record.applyNo,
          isCopy: true,
        },
        {label: 'shop.shop.name', extra: record.shopName},
        {label: 'shop.application.time', extra: record.applyTime},
      ])}
      {panel('address', formatMessage({id: 'formInfo.address.backInfo'}), returnAddressRows(back))}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  body: {padding: 0},
  // Room for six characters in a line.
  entry: {paddingHorizontal: 5},
});
