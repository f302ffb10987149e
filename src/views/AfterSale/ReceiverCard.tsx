import {StyleSheet, View} from 'react-native';
import {AsAddressCard} from '@/components/AsAddressCard';
import {Cell, CellItem} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {spacing} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Whom goods come to, as the address book or a saved application knows him. */
export type Receiver = {id: number; receiverName?: string; phone?: string; fullAddress: string};

type Props<Address> = {
  title: string;
  address?: Receiver;
  /** Without it the address is only shown. */
  onChoose?: (address: Address) => void;
};

/** Where the goods of an application come to: others for those that went back, or the repaired ones. */
export function ReceiverCard<Address>({title, address, onChoose}: Props<Address>) {
  const navigation = usePageNavigation();
  const choose = () => navigation.navigate('AddressList', {addressList: onChoose as never});
  return (
    <SectionCard bodyStyle={styles.body}>
      <Cell>
        <CellItem
          clickable={Boolean(onChoose)}
          hasArrow={Boolean(onChoose)}
          title={title}
          value={address?.id ? undefined : formatMessage({id: 'shop.other.selPle'})}
          label={
            address?.id ? (
              <View style={styles.address}>
                <AsAddressCard
                  data={{
                    name: address.receiverName,
                    phoneNum: address.phone,
                    fullAddress: address.fullAddress,
                  }}
                />
              </View>
            ) : undefined
          }
          onPress={choose}
        />
      </Cell>
    </SectionCard>
  );
}

const styles = StyleSheet.create({body: {padding: 0}, address: {paddingBottom: spacing['padding-s']}});
