import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {AsAddressCard} from '@/components/AsAddressCard';
import {Cell, CellItem} from '@/components/Cell';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {SectionCard} from '@/components/SectionCard';
import {usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_NO_DELIVERY, DELIVERY_TYPE_TEXT_2} from '@/services/order/constants';
import {actionOn, formatMessage, labelOf, type TextId} from '@/services/text';
import type {ChosenAddress, Draft} from './applications';

type Way = NonNullable<Draft['way']>;

const WAYS: [way: Way, description: TextId][] = [
  [1, 'shop.way.ownPle'],
  [2, 'shop.way.callPle'],
  [3, 'shop.way.noPle'],
];

type Props = {
  title: string;
  way?: Way;
  shipper?: ChosenAddress;
  onWay: (way: Way) => void;
  onShipper: (address: ChosenAddress) => void;
};

/** How goods go back to the vendor, and from where. */
export function ReturnWayCard({title, way, shipper, onWay, onShipper}: Props) {
  const navigation = usePageNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const choice = actionOn('shop.other.sel', labelOf('shop.service.retreat', 'shop.other.way'));
  const needsAddress = way && way !== DELIVERY_TYPE_NO_DELIVERY;
  return (
    <SectionCard bodyStyle={styles.body}>
      <Cell>
        <CellItem
          clickable
          hasArrow
          title={title}
          value={way && formatMessage({id: DELIVERY_TYPE_TEXT_2[way]})}
          placeholder={formatMessage({id: 'shop.other.selPle'})}
          onPress={() => setIsOpen(true)}
        />
        {needsAddress && (
          <CellItem
            clickable
            hasArrow
            title={
              shipper ? (
                <AsAddressCard
                  data={{
                    name: shipper.shipperName,
                    phoneNum: shipper.phone,
                    fullAddress: shipper.fullAddress,
                  }}
                />
              ) : (
                formatMessage({id: 'shop.receipt.retreatAddress'})
              )
            }
            onPress={() => navigation.navigate('AddressList', {active: '1', addressList: onShipper})}
          />
        )}
      </Cell>
      <ChoiceSheet
        visible={isOpen}
        title={choice}
        of={WAYS}
        option={([value, describe]) => ({
          value,
          label: formatMessage({id: DELIVERY_TYPE_TEXT_2[value]}),
          describe: formatMessage({id: describe}),
        })}
        value={way}
        onChoose={([chosen]) => onWay(chosen)}
        onClose={() => setIsOpen(false)}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({body: {padding: 0}});
