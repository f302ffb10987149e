import {StyleSheet, Text} from 'react-native';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** Tells that the page ends here. */
export const HomeBottomLine = () => (
  <Text style={styles.line}>{formatMessage({id: 'shop.none.bottom'})}</Text>
);

const styles = StyleSheet.create({
  line: {width: '100%', padding: 12, fontSize: 12, textAlign: 'center', color: science.fonts.black4},
});
