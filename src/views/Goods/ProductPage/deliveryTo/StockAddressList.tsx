import {StyleSheet, Text, View} from 'react-native';
import type {AddressRecord} from '@/api/types/address';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {areaText} from './StockAddressCell';

type Props = {
  dataSource: AddressRecord[];
  /** The id of the chosen one. */
  checked?: number;
  onChange: (address: AddressRecord) => void;
};

export function StockAddressList({dataSource, checked, onChange}: Props) {
  const styles = useStyles(createStyles);
  return dataSource.map(address => (
    <Tappable
      key={address.id}
      accessibilityRole="radio"
      aria-checked={address.id === checked}
      onPress={() => onChange(address)}
      style={styles.row}
    >
      <CheckCircle isChecked={address.id === checked} color={science.colors.primary} size={22} />
      <View style={styles.texts}>
        <Text style={styles.address}>{address.address}</Text>
        <Text style={styles.area}>{areaText(address)}</Text>
      </View>
    </Tappable>
  ));
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      marginHorizontal: margins['margin-m'],
      paddingVertical: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    address: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    area: {fontSize: 12, lineHeight: 18, color: fonts.black2},
  });
