import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {PickupPoint} from '@/api/types/address';
import {BottomBar} from '@/components/BottomBar';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {placeText} from '@/services/order/delivery';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {CheckoutParams} from '../routes';

/** The places where a vendor's goods can be fetched. The chosen one goes to whoever has opened the page. */
export default function SelfMention({route}: PageProps<CheckoutParams, 'SelfMention'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const {vendorMember, id} = route.params;
  const receiveId = confirmOrderStore.addressInfo?.id;
  const places = useLoaded(
    () => PublicApi.getLogisticsMobileShipperAddressStoreList({...vendorMember, receiveId}),
    [vendorMember, receiveId],
  );
  const [chosen, setChosen] = useState<PickupPoint>();

  function confirm() {
    if (chosen) confirmOrderStore.setstoreItem({...chosen});
    navigation.goBack();
  }

  return (
    <Page title={formatMessage({id: 'confirmOrder.pickup-place'})}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.list}>
        <Loaded of={places}>
          {rows =>
            rows.map(place => {
              const isChosen = place.id === (chosen?.id ?? id);
              return (
                <Tappable
                  key={place.id}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => setChosen(place)}
                  style={styles.place}
                >
                  <Icons
                    name="enviromento"
                    size={20}
                    color={isChosen ? science.colors.primary : science.fonts.black3}
                  />
                  <View style={styles.texts}>
                    {Boolean(place.shipperName) && <Text style={styles.name}>{place.shipperName}</Text>}
                    <Text style={styles.address}>{placeText(place)}</Text>
                  </View>
                  <CheckCircle isChecked={isChosen} color={science.colors.primary} size={20} />
                </Tappable>
              );
            })
          }
        </Loaded>
      </ScrollView>
      <BottomBar buttons={[{label: formatMessage({id: 'confirmOrder.comfirm-tips'}), onPress: confirm}]} />
    </Page>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    scroll: {flex: 1},
    list: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
    place: {
      ...card,
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    address: {fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
