import {StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** What lies behind a line that is swiped to the left. */
export function SwipeActions({onCollect, onDelete}: {onCollect: () => void; onDelete: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.actions}>
      <Tappable onPress={onCollect} style={[styles.action, styles.collect]}>
        <Text style={styles.collectText}>
          {`${formatMessage({id: 'payOrder.move'})}\n${formatMessage({id: 'payOrder.collection-tips'})}`}
        </Text>
      </Tappable>
      <Tappable onPress={onDelete} style={[styles.action, styles.delete]}>
        <Text style={styles.deleteText}>{formatMessage({id: 'payOrder.delete-tips'})}</Text>
      </Tappable>
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    actions: {flexDirection: 'row', width: 112},
    action: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    collect: {backgroundColor: colors.border},
    collectText: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: fonts.black2},
    delete: {backgroundColor: colors.promotion},
    deleteText: {fontSize: 12, textAlign: 'center', color: '#FFFFFF'},
  });
