import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import {AsPageHeader} from '@/components/AsPageHeader';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {useQuestion} from '@/components/Dialog/useQuestion';
import {InfoList} from '@/components/InfoList';
import {Toast, whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {formatMessage, questionOf} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsent} from '@/services/useUnsent';
import {useUnsentForm} from '@/services/useUnsentForm';
import {returnAddressRows} from '../returnAddressRows';
import {BatchGoods} from './BatchGoods';
import type {BatchPage} from './batchPages';
import {dayOf, sendShipment, unsentGoods} from './shipment';
import {emptyShipment, type ShipmentForm, useShipmentRows} from './shipmentForm';

type Props = {
  page: BatchPage;
  application: ReturnApplication | ReplaceApplication;
  title: string;
  extra?: string;
  /** Confirms a delivery that has been prepared all the same. */
  batchButton?: BottomButton;
  onRefresh?: () => void;
};

/** The buyer sends goods back by himself, and writes down how. */
export function HandShipment({page, application, title, extra, batchButton, onRefresh}: Props) {
  const ask = useQuestion();
  const back = application.returnGoodsAddress;
  const unsent = unsentGoods(application);
  const form = useUnsentForm(emptyShipment(), {basis: unsent});
  const card = useShipmentRows(form, back?.deliveryType);
  const [goods, setGoods] = useUnsent(unsent, {name: 'goods'});
  const [isDone, setIsDone] = useState(false);
  const registered = useRef(new Set<string>());

  /** The company joins the list for the next time; whether that succeeds is no matter of this shipment. */
  function register(name: string) {
    if (!name || registered.current.has(name)) return;
    registered.current.add(name);
    PublicApi.postLogisticsMobileCompanyAdd({name}, {showError: false}).catch(() => {});
  }

  const [send, isSending] = useSave(
    ({address, day, company, isUnlisted, companyName, number}: ShipmentForm) => {
      const otherLogisticsName = isUnlisted ? companyName.trim() : '';
      register(otherLogisticsName);
      const sending = {
        deliveryAddress: address,
        deliveryTime: dayOf(day),
        logisticsOrderNo: number.trim(),
        logisticsName: company,
        otherLogisticsName,
      };
      return sendShipment(application, sending, goods);
    },
    {
      success: formatMessage({id: 'shop.sub.success'}),
      tell() {
        setIsDone(true);
        onRefresh?.();
      },
      next: 'back',
      after: 1,
    },
  );

  const press = () =>
    goods.length
      ? whenValid(form, entered => ask(questionOf('shop.receipt.retreatSendIsSure'), () => send(entered)))()
      : Toast.show(formatMessage({id: 'shop.ple.no'}));

  return (
    <View style={styles.page}>
      <AsPageHeader title={title} extra={extra}>
        <InfoList
          dataSource={[{label: 'formInfo.address.backInfo', isTitle: true}, ...returnAddressRows(back)]}
        />
        <RowForm isWithinCards form={form} cards={[card]} />
        <BatchGoods
          page={page}
          goods={goods}
          orderType={application.orderType}
          onCount={({orderRecordId}, count) =>
            setGoods(old => old.map(line => (line.orderRecordId === orderRecordId ? {...line, count} : line)))
          }
        />
      </AsPageHeader>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: 'shop.receipt.retreatSendToSure'}),
            disabled: isDone,
            loading: isSending,
            onPress: press,
          },
          batchButton,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
