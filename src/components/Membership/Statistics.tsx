import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

export type Figure = {title: string; value: string | number; onPress?: () => void};

/** What the member has earned, side by side; what can be used opens by a tap. */
export function Statistics({figures}: {figures: Figure[]}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      {figures.map(({title, value, onPress}) => (
        <Tappable
          key={title}
          accessibilityRole={onPress ? 'link' : 'text'}
          disabled={!onPress}
          onPress={onPress}
          style={styles.figure}
        >
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {value}
          </Text>
          <View style={styles.line}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {onPress && <Icons name="right" size={10} color={science.fonts.black3} />}
          </View>
        </Tappable>
      ))}
    </View>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      paddingVertical: paddings['padding-m'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    figure: {flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: paddings['padding-xxs']},
    value: {fontSize: 18, fontWeight: '600', color: fonts.black1},
    line: {flexDirection: 'row', alignItems: 'center', gap: 2},
    title: {flexShrink: 1, fontSize: 12, textAlign: 'center', color: fonts.black3},
  });
