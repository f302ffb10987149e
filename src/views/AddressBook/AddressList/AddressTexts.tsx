import {StyleSheet, Text, View} from 'react-native';
import type {AddressRecord} from '@/api/types/address';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {formatMessage, joinTexts} from '@/services/text';

/** Who is reached there, and where. */
export function AddressTexts({address}: {address: AddressRecord}) {
  const styles = useStyles(createStyles);
  const name = address.receiverName || address.shipperName;
  const area = joinTexts(address.provinceName, address.cityName, address.districtName, address.streetName);
  return (
    <>
      <View style={styles.head}>
        {Boolean(name) && <Text style={styles.name}>{name}</Text>}
        <Text style={styles.phone}>{address.phone}</Text>
        {hasDefaultMark(address) && (
          <TagLabel type="success" name={formatMessage({id: 'formInfo.status.default'})} />
        )}
      </View>
      <Text style={styles.area}>{area}</Text>
      {Boolean(address.address) && <Text style={styles.address}>{address.address}</Text>}
    </>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
    name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    phone: {fontSize: 14, color: fonts.black2},
    area: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    address: {fontSize: 14, lineHeight: 20, color: fonts.black1},
  });
