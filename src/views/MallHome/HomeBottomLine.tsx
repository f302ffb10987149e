/*
 * Draws one centred line of small text across the full width; it takes no props and looks its
 * wording up by message id.
 */
import {StyleSheet, Text} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** Tells that the page ends here. */
export function HomeBottomLine() {
  const styles = useStyles(createStyles);
  return <Text style={styles.line}>{formatMessage({id: 'shop.none.bottom'})}</Text>;
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    line: {width: '100%', padding: 12, fontSize: 12, textAlign: 'center', color: fonts.black4},
  });
