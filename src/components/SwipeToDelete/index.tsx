import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {SideSlip} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  /** The page asks before it deletes. */
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card that is swiped to the left to delete what it shows. */
export function SwipeToDelete({onDelete, style, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.card, style]}>
      <SideSlip
        renderRightActions={(_progress, _drag, row) => (
          <Tappable
            onPress={() => {
              row.close();
              onDelete();
            }}
            style={styles.action}
          >
            <Text style={styles.label}>{formatMessage({id: 'formInfo.code.del'})}</Text>
          </Tappable>
        )}
      >
        <View style={styles.content}>{children}</View>
      </SideSlip>
    </View>
  );
}

const createStyles = ({card, colors, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, overflow: 'hidden'},
    content: {backgroundColor: colors.card},
    action: {
      minWidth: 72,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-s'],
      backgroundColor: '#D32F2F',
    },
    label: {fontSize: 14, color: '#FFFFFF'},
  });
