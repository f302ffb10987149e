import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';

const RIBBON = ['percent', 'gift', 'rotate-ccw'] as const;

/** A drawing that stands for membership: a medal, and what it brings. */
export const MembershipBanner = () => (
  <LinearGradient
    aria-hidden
    colors={['#2CC9AB', '#007D6A']}
    start={{x: 0, y: 0}}
    end={{x: 1, y: 1}}
    style={styles.banner}
  >
    <View style={[styles.circle, styles.large]} />
    <View style={[styles.circle, styles.small]} />
    <View style={styles.medal}>
      <Icons type="feather" name="award" size={44} color="#FFFFFF" />
    </View>
    <View style={styles.ribbon}>
      {RIBBON.map(name => (
        <View key={name} style={styles.mark}>
          <Icons type="feather" name={name} size={16} color="#FFFFFF" />
        </View>
      ))}
    </View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  banner: {
    height: 140,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  circle: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(255, 255, 255, 0.08)'},
  large: {width: 180, height: 180, right: -50, top: -60},
  small: {width: 120, height: 120, left: -30, bottom: -50},
  medal: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  ribbon: {flexDirection: 'row', gap: 16},
  mark: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
});
