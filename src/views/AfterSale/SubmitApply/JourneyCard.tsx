import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {Journey} from '@/api/types/afterSale';
import {AsAddressCard} from '@/components/AsAddressCard';
import {AsTicket} from '@/components/AsTicket';
import {Cell, CellItem} from '@/components/Cell';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_NO_DELIVERY, DELIVERY_TYPE_TEXT, type DeliveryType} from '@/services/order/constants';
import {formatMessage, type TextId} from '@/services/text';
import {placeText} from '../placeText';
import {senderLabel} from './bills';

const WAYS: [way: DeliveryType, description: TextId][] = [
  [1, 'shop.way.logisticsIllustrate'],
  [2, 'shop.way.bringIllustrate'],
  [3, 'shop.way.noIllustrate'],
];

const NOWHERE: Journey = {sendId: 0, sendAddress: '', sendUserName: '', sendUserTel: ''};

type Props = {journey: Journey; onChange?: (journey: Journey) => void};

/** How the goods of a saved application go back: the way, from where, and to the place that the vendor has named. */
export function JourneyCard({journey, onChange}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const {
    deliveryType: way,
    sendAddress,
    receiveId,
    receiveAddress,
    receiveUserName,
    receiveUserTel,
  } = journey;
  const senderTitle = senderLabel(way);
  const isSent = Boolean(receiveId) && way !== DELIVERY_TYPE_NO_DELIVERY;
  const isEdit = Boolean(onChange);
  const selPle = formatMessage({id: 'shop.other.selPle'});
  const change = (entry: Journey) => onChange?.({...journey, ...entry});
  const link = {clickable: isEdit, hasArrow: isEdit};

  const chooseSender = () =>
    navigation.navigate('AddressList', {
      active: '1',
      addressList: address =>
        change({
          sendId: address.id,
          sendAddress: placeText(address.fullAddress, address.shipperName, address.phone),
          sendUserName: address.shipperName,
          sendUserTel: String(address.phone),
        }),
    });

  return (
    <SectionCard ribbon={isEdit} title={formatMessage({id: 'shop.address.retreat'})} bodyStyle={styles.body}>
      <Cell>
        <CellItem
          {...link}
          title={formatMessage({id: 'shop.way.title'})}
          value={way && formatMessage({id: DELIVERY_TYPE_TEXT[way as DeliveryType]})}
          placeholder={selPle}
          onPress={() => setIsOpen(true)}
        />
        {senderTitle && (
          <CellItem
            {...link}
            title={senderTitle}
            value={sendAddress}
            placeholder={selPle}
            onPress={chooseSender}
          />
        )}
        {!isEdit && isSent && (
          <CellItem
            title={formatMessage({id: 'shop.address.retreat'})}
            value={placeText(receiveAddress, receiveUserName, receiveUserTel)}
          />
        )}
      </Cell>
      {isEdit && isSent && (
        <AsTicket customStyle={styles.ticket}>
          <Text style={styles.hint}>{formatMessage({id: 'shop.address.pleace'})}</Text>
          <AsAddressCard
            data={{name: receiveUserName, phoneNum: receiveUserTel, fullAddress: receiveAddress}}
          />
        </AsTicket>
      )}
      <ChoiceSheet
        visible={isOpen}
        title={formatMessage({id: 'shop.way.sel'})}
        of={WAYS}
        option={([value, describe]) => ({
          value,
          label: formatMessage({id: DELIVERY_TYPE_TEXT[value]}),
          describe: formatMessage({id: describe}),
        })}
        value={way}
        confirmText={formatMessage({id: 'shop.btn.sure'})}
        onChoose={([deliveryType]) =>
          change({...(deliveryType === DELIVERY_TYPE_NO_DELIVERY && NOWHERE), deliveryType})
        }
        onClose={() => setIsOpen(false)}
      />
    </SectionCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    body: {padding: 0},
    ticket: {marginHorizontal: margins['margin-s'], marginBottom: margins['margin-s']},
    hint: {marginBottom: margins['margin-xs'], fontSize: 12, color: fonts.black2},
  });
