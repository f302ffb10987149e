import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text} from 'react-native';

const METALS: [string, string][] = [
  ['#FDD382', '#FDA41A'],
  ['#D3D1D2', '#A7A5A6'],
  ['#F0C198', '#DD8E5F'],
];

/** Gold, silver and bronze for the first three of a list. */
export function RankBadge({rank}: {rank: number}) {
  return (
    <LinearGradient colors={METALS[rank - 1]} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.badge}>
      <Text style={styles.text}>Top{rank}</Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  badge: {paddingHorizontal: 8, paddingVertical: 2, borderBottomRightRadius: 8},
  text: {fontSize: 12, fontWeight: '600', color: '#FFFFFF'},
});
