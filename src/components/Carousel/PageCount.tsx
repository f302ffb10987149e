import {StyleSheet, Text, View} from 'react-native';

/** "1/7" in the corner of a picture: which of them shows. */
export const PageCount = ({current, count}: {current: number; count: number}) => (
  <View style={styles.count}>
    <Text allowFontScaling={false} style={styles.total}>
      <Text style={styles.current}>{current + 1}</Text>/{count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  count: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    minWidth: 40,
    height: 16,
    paddingHorizontal: 8,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
  current: {color: '#FFFFFF'},
  total: {fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.7)'},
});
