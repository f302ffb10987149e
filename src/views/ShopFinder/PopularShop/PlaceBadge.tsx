/*
 * Draws a shop's rank as a square badge: a metal gradient with "TOP" above the number for the
 * first places, a plain grey box for the others.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

/** Gold, silver, bronze, and green for the fourth. */
const METALS: [string, string][] = [
  ['#FFCE5C', '#F59A1B'],
  ['#C9D1DB', '#93A0B0'],
  ['#EDB88A', '#C97B45'],
  ['#7FD6C5', '#22A98F'],
];

/** A shop's place among the popular ones; the first four have a medal. */
export function PlaceBadge({place}: {place: number}) {
  const styles = useStyles(createStyles);
  // Places count from 1 and the array from 0: place 1 takes the first pair, place 4 the last, and
  // place 5 finds nothing and gets the plain badge.
  const metal = METALS[place - 1];
  if (!metal) {
    return (
      <View style={[styles.badge, styles.plain]}>
        <Text allowFontScaling={false} style={styles.number}>
          {place}
        </Text>
      </View>
    );
  }
  return (
    <LinearGradient colors={metal} style={styles.badge}>
      <Text allowFontScaling={false} style={styles.top}>
        TOP
      </Text>
      <Text allowFontScaling={false} style={styles.medal}>
        {place}
      </Text>
    </LinearGradient>
  );
}

/**
 * The two lines of a medal take 12 + 20 = 32 of the 40 in height. The texts don't follow the
 * system's font scale, which could push them out of this fixed box.
 */
const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    badge: {width: 40, height: 40, borderRadius: 4, alignItems: 'center', justifyContent: 'center'},
    plain: {backgroundColor: colors.border},
    number: {fontSize: 14, color: fonts.black2},
    top: {fontSize: 10, lineHeight: 12, fontWeight: '600', color: '#FFFFFF'},
    medal: {fontSize: 18, lineHeight: 20, fontWeight: '700', color: '#FFFFFF'},
  });
