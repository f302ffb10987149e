import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const PROMISES = [
  ['home', 'workbench.quanwangchangjia'],
  ['clockcircleo', 'workbench.kuaisubaojia'],
  ['customerservice', 'workbench.zhuanrengenjin'],
] as const;

/** What a new request brings, in the band above it. */
export function Promises() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.band}>
      <View style={styles.head}>
        <Text style={styles.title}>{formatMessage({id: 'workbench.quanwangxinxi'})}</Text>
        <View style={styles.rule} />
        <Text style={styles.line}>{formatMessage({id: 'workbench.zhunigaoxiaocai'})}</Text>
      </View>
      <View style={styles.promises}>
        {PROMISES.map(([icon, id]) => (
          <View key={id} style={styles.promise}>
            <Icons name={icon} size={24} color="#FFFFFF" />
            <Text style={styles.caption}>{formatMessage({id})}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/** The cards below reach so far into the band that the ribbon of the first one starts beneath it. */
export const OVERLAP = 20;

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {
      gap: margins['margin-m'],
      paddingTop: paddings['padding-xs'],
      paddingBottom: paddings['padding-m'] + OVERLAP,
      backgroundColor: colors.primary,
    },
    head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: margins['margin-s']},
    title: {fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: '#FFFFFF'},
    rule: {width: 1, height: 14, backgroundColor: '#FFFFFF'},
    line: {flexShrink: 1, fontSize: 16, lineHeight: 24, color: '#FFFFFF'},
    promises: {flexDirection: 'row'},
    promise: {
      flex: 1,
      alignItems: 'center',
      gap: margins['margin-xxs'],
      paddingHorizontal: paddings['padding-xxs'],
    },
    caption: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#FFFFFF', opacity: 0.8},
  });
