import {StyleSheet, Text, View} from 'react-native';
import Svg, {Line} from 'react-native-svg';
import type {AddressRecord} from '@/api/types/address';
import {Icons} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

type Props = {
  /** Where the order goes; nothing of it while none is chosen. */
  addressInfo: (Partial<AddressRecord> & {fullAddress?: string}) | null;
  /** Hears of the chosen address, which becomes that of the order in preparation in any case. */
  handleSelectAddress?: ((address: AddressRecord) => void) | null;
  /** Without any addresses a tap leads to the form for the first one. */
  hasOtherAddress?: boolean;
};

/** Where an order goes, and the way to another address. */
export function AddressCard({addressInfo, handleSelectAddress = null, hasOtherAddress = true}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();

  function choose() {
    if (addressInfo || hasOtherAddress) navigation.navigate('AddressList', {handleSelectAddress});
    else navigation.navigate('AddressAdd', {handleSelectAddress, active: '0'});
  }

  return (
    <Tappable onPress={choose} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.mark}>
          <Icons name="enviromento" size={18} color={science.colors.primary} />
        </View>
        {addressInfo?.id ? (
          <View style={styles.texts}>
            <View style={styles.receiver}>
              <Text style={styles.name}>{addressInfo.receiverName}</Text>
              <Text style={styles.phone}>{addressInfo.phone}</Text>
              {hasDefaultMark(addressInfo) && (
                <TagLabel type="success" name={formatMessage({id: 'confirmOrder.default'})} />
              )}
            </View>
            <Text numberOfLines={4} style={styles.address}>
              {addressInfo.fullAddress}
            </Text>
          </View>
        ) : (
          <Text style={[styles.texts, styles.name]}>
            {formatMessage({id: 'confirmOrder.rectiving-address'})}
          </Text>
        )}
        <Icons name="right" size={14} color={science.fonts.black4} />
      </View>
      <EnvelopeEdge />
    </Tappable>
  );
}

/** The striped edge of an airmail letter. */
const EnvelopeEdge = () => (
  <Svg width="100%" height={3}>
    {[science.colors.primary, science.colors.promotion].map((colour, index) => (
      <Line
        key={colour}
        x1={index * 36}
        x2="100%"
        y1={1.5}
        y2={1.5}
        stroke={colour}
        strokeWidth={3}
        strokeDasharray="28 44"
      />
    ))}
  </Svg>
);

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, overflow: 'hidden'},
    row: {
      minHeight: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    mark: {
      width: 32,
      height: 32,
      borderRadius: 16,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary_d,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    receiver: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
    name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    phone: {fontSize: 14, color: fonts.black2},
    address: {fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
