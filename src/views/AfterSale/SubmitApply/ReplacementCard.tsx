import {StyleSheet, Text} from 'react-native';
import type {Journey} from '@/api/types/afterSale';
import {AsAddressCard} from '@/components/AsAddressCard';
import {AsTicket} from '@/components/AsTicket';
import {Cell, CellItem} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {DELIVERY_TYPE_TEXT, type DeliveryType} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {type ChosenAddress, receiverFields} from '../Apply/applications';
import {placeText} from '../placeText';
import {ReceiverCard} from '../ReceiverCard';

type Props = {journey: Journey; onChange?: (journey: Journey) => void};

/** How the goods come that take the place of the others: from the vendor to the buyer's address. */
export function ReplacementCard({journey, onChange}: Props) {
  const styles = useStyles(createStyles);
  const {deliveryType: way, sendId, sendAddress, sendUserName, sendUserTel} = journey;
  const receiver = {
    id: journey.receiveId ?? 0,
    fullAddress: journey.receiveAddress ?? '',
    phone: journey.receiveUserTel,
    receiverName: journey.receiveUserName,
  };
  return (
    <>
      {!onChange && (
        <SectionCard bodyStyle={styles.body}>
          <Cell>
            <CellItem
              title={formatMessage({id: 'shop.way.title'})}
              value={way ? formatMessage({id: DELIVERY_TYPE_TEXT[way as DeliveryType]}) : ''}
            />
            {Boolean(sendId) && (
              <CellItem
                title={formatMessage({id: 'shop.address.send'})}
                value={placeText(sendAddress, sendUserName, sendUserTel)}
              />
            )}
          </Cell>
        </SectionCard>
      )}
      <ReceiverCard<ChosenAddress>
        title={formatMessage({id: 'shop.address.receipt'})}
        address={receiver}
        onChoose={onChange && (address => onChange({...journey, ...receiverFields(address)}))}
      />
      {onChange && Boolean(sendId) && (
        <AsTicket>
          <Text style={styles.hint}>{formatMessage({id: 'shop.address.send'})}</Text>
          <AsAddressCard data={{name: sendUserName, phoneNum: sendUserTel, fullAddress: sendAddress}} />
        </AsTicket>
      )}
    </>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    body: {padding: 0},
    hint: {marginBottom: margins['margin-xs'], fontSize: 12, color: fonts.black2},
  });
