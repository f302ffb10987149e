/*
 * Draws a person's name and phone number above their full address, with a location icon at the
 * left. It only displays what it is given, and a field that is missing leaves its text empty.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {data: {name?: string; phoneNum?: string; fullAddress?: string}};

/** Who sends or receives goods, and where. */
export function AsAddressCard({data: {name, phoneNum, fullAddress}}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.address}>
      <Icons name="enviromento" size={16} color={science.fonts.black1} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.person}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.phone}>{phoneNum}</Text>
        </View>
        <Text style={styles.place}>{fullAddress}</Text>
      </View>
    </View>
  );
}

/**
 * The icon's margin centres it on the first line: a line of 20 less an icon of 16 leaves 2 above.
 * `person` wraps, so a phone number that does not fit beside the name moves below it.
 */
const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    address: {flexDirection: 'row', gap: margins['margin-xs']},
    icon: {marginTop: 2},
    texts: {flex: 1, gap: margins['margin-xxs']},
    person: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10},
    name: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    phone: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    place: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
