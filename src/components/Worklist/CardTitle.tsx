import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

/** Heads a card: a short green bar, then what the document is about, on one line. */
export function CardTitle({children}: {children: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <Text numberOfLines={1} style={styles.title}>
        {children}
      </Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-s'],
    },
    bar: {width: 2, height: 14, borderRadius: 1, backgroundColor: colors.primary},
    title: {flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: fonts.black1},
  });
