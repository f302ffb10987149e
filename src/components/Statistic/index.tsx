import type {ReactElement, ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  title?: ReactNode;
  value?: ReactNode;
  prefix?: ReactElement | false | null;
  suffix?: ReactElement | false | null;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** A large figure under its title. */
export function Statistic({title, value, prefix, suffix, titleStyle, valueStyle}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.column}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <View style={styles.row}>
        {prefix && <View style={styles.prefix}>{prefix}</View>}
        <Text style={[styles.value, valueStyle]}>{value}</Text>
        {suffix && <View style={styles.suffix}>{suffix}</View>}
      </View>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    column: {justifyContent: 'space-between'},
    title: {marginBottom: margins['margin-xxs'], fontSize: 12, fontWeight: '400', color: fonts.black3},
    row: {flexDirection: 'row', alignItems: 'center'},
    prefix: {marginRight: margins['margin-xxs']},
    value: {fontSize: 20, fontWeight: '500', color: fonts.black1},
    suffix: {marginLeft: margins['margin-xxs']},
  });
