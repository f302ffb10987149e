import {StyleSheet, View} from 'react-native';
import {LoadMore} from '@/components/LoadMore';

/** Stands in the middle of a page while something that it sends is under way. The page stays usable. */
export function BusyBox({visible}: {visible: boolean}) {
  if (!visible) return null;
  return (
    <View style={styles.page}>
      <LoadMore loading vertical size={40} textSize={14} color="#FFFFFF" customStyle={styles.box} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 10,
    pointerEvents: 'none',
  },
  box: {
    width: 'auto',
    minWidth: 100,
    minHeight: 100,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
