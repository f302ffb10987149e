import {StyleSheet, Text, View} from 'react-native';
import {ThemeColor} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';

const HUES = ['blue', 'green', 'orange', 'red', 'violet', 'yellow'] as const;

export type BadgeColor = (typeof HUES)[number] | 'gray' | (string & {});

const isHue = (color: string): color is (typeof HUES)[number] => (HUES as readonly string[]).includes(color);

/** The fill of the dot and its border. */
function dotColors(color: BadgeColor): [string, string] {
  if (color === 'gray') return [science.fonts.black4, '#EBECF0'];
  return isHue(color) ? [ThemeColor[color][5], ThemeColor[color][1]] : [color, color];
}

/** The state of a document: a coloured dot and its name. */
export function Badge({color = 'gray', text}: {color?: BadgeColor; text?: string | number}) {
  const styles = useStyles(createStyles);
  const [backgroundColor, borderColor] = dotColors(color);
  return (
    <View style={styles.badge}>
      <View style={[styles.dot, {backgroundColor, borderColor}]} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    badge: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
    dot: {width: 8, height: 8, borderRadius: 4, borderWidth: 1, marginRight: margins['margin-xxs']},
    text: {fontSize: 12, color: fonts.black2, flexShrink: 1},
  });
