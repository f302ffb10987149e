import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import type {AddressRecord} from '@/api/types/address';
import type {Vendor} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {Loaded} from '@/components/Loaded';
import {OptionChips} from '@/components/OptionChips';
import {Popup} from '@/components/Popup';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import {
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_LOGISTICS_AND_SELF,
  DELIVERY_TYPE_NO_DELIVERY,
  DELIVERY_TYPE_SELF_PICKUP,
} from '@/services/order/constants';
import {type DeliveryTypeChoice, placeText} from '@/services/order/delivery';
import type {OrderLine} from '@/services/order/lines';
import {formatMessage} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import {deliveryLabel} from './deliveryLabel';
import {PlaceCard} from './PlaceCard';
import {usePickupPlace} from './usePickupPlace';

export {deliveryLabel};

type Props = {
  showLogisticsLayer: boolean;
  fnClose: () => void;
  /** Stands for all goods that are delivered alike. */
  logisticsLayer?: Pick<OrderLine, 'logistics'>;
  /** The receiver's address. */
  addressInfo: Partial<AddressRecord> | null;
  /** Left out while it isn't known. */
  freightTotal?: number | string;
  vendorMember?: Vendor;
  /** What the buyer has chosen for this vendor before. Give the popup a `key` by vendor. */
  SelectItem?: DeliveryTypeChoice;
  onSelect: (choice: DeliveryTypeChoice) => void;
};

const BY_LOGISTICS = 0;
const FETCHED = 1;

/** How goods reach the buyer: by logistics, or at which place he fetches them. */
export const DeliveryTypePopup = observer(function DeliveryTypePopup(props: Props) {
  const {showLogisticsLayer, fnClose, logisticsLayer, addressInfo, freightTotal, vendorMember} = props;
  const {SelectItem, onSelect} = props;
  const styles = useStyles(createStyles);
  const {logistics} = logisticsLayer ?? {};
  const kind = logistics?.deliveryType;
  const [index, setIndex] = useFollowing(SelectItem?.Index ?? BY_LOGISTICS);
  const isOpen = kind === DELIVERY_TYPE_LOGISTICS_AND_SELF;
  const isFetched = kind === DELIVERY_TYPE_SELF_PICKUP || (isOpen && index === FETCHED);
  const {place, choosePlace} = usePickupPlace({
    logistics,
    vendor: vendorMember,
    held: SelectItem?.logisticsMessage,
    receiveId: addressInfo?.id,
    isOpen: showLogisticsLayer,
  });

  function confirm() {
    // A place counts only where the buyer has seen it.
    onSelect({Index: index, logisticsMessage: (isFetched ? place.data : SelectItem?.logisticsMessage) ?? {}});
    fnClose();
  }

  const sent = {value: BY_LOGISTICS, label: formatMessage({id: 'confirmOrder.logistics'})} as const;
  const fetched = {value: FETCHED, label: formatMessage({id: 'confirmOrder.fetched'})} as const;
  const options: Record<number, {value: 0 | 1; label: string}[]> = {
    [DELIVERY_TYPE_LOGISTICS]: [sent],
    [DELIVERY_TYPE_SELF_PICKUP]: [fetched],
    [DELIVERY_TYPE_NO_DELIVERY]: [{value: 0, label: formatMessage({id: 'confirmOrder.place-address'})}],
    [DELIVERY_TYPE_LOGISTICS_AND_SELF]: [sent, fetched],
  };
  const isFree = kind !== DELIVERY_TYPE_LOGISTICS || Number(freightTotal) === 0;
  const none = formatMessage({id: 'confirmOrder.no-value'});

  return (
    <Popup
      visible={showLogisticsLayer}
      title={formatMessage({id: 'confirmOrder.distribution'})}
      onClose={fnClose}
      footer={
        <BottomBar
          buttons={[
            {
              label: formatMessage({id: 'order.btn.sure'}),
              onPress: confirm,
              loading: isFetched && place.phase === 'loading',
              disabled: isFetched && place.phase === 'failed',
            },
          ]}
        />
      }
    >
      {kind && options[kind] && (
        <View style={styles.body}>
          <Text style={styles.heading}>
            {isFree
              ? formatMessage({id: 'confirmOrder.free'})
              : formatMessage({id: 'confirmOrder.freight'}) +
                formatMessage({id: 'confirmOrder.colon'}) +
                (freightTotal ?? formatMessage({id: 'confirmOrder.not-yet'}))}
          </Text>
          <OptionChips
            fromLeft
            label={formatMessage({id: 'confirmOrder.distribution'})}
            options={options[kind]}
            value={isOpen ? index : options[kind][0].value}
            onChange={value => isOpen && setIndex(value)}
          />
          {isFetched ? (
            <Loaded
              isSection
              of={place}
              isEmpty={() => false}
              placeholder={<SkeletonBlock height={66} borderRadius={8} />}
            >
              {shown => (
                <PlaceCard
                  name={shown.shipperName || none}
                  phone={shown.phone || none}
                  address={placeText(shown)}
                  onPress={choosePlace}
                />
              )}
            </Loaded>
          ) : (
            kind !== DELIVERY_TYPE_LOGISTICS &&
            addressInfo?.id && (
              <PlaceCard
                name={addressInfo.receiverName}
                phone={addressInfo.phone}
                address={placeText({...addressInfo, fullAddress: undefined})}
              />
            )
          )}
        </View>
      )}
    </Popup>
  );
});

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    // So high that nothing moves when the buyer turns from one way to the other.
    body: {minHeight: 220, gap: margins['margin-m'], padding: paddings['padding-m']},
    heading: {fontSize: 15, fontWeight: '600', color: fonts.black1},
  });
