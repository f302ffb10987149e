/*
 * Lays out a panel's head as a row of cancel, title and confirm. It holds no state and only passes
 * the two presses on to its parent, which has to close the panel or keep the value itself.
 */
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  title: string;
  /**
   * Both handlers are optional: a press without one does nothing. They are called without the
   * press event.
   */
  onCancel?: () => void;
  onConfirm?: () => void;
  /**
   * Undefined gives the standard wording, while an empty string leaves the button without text but
   * still pressable.
   */
  cancelText?: string;
  confirmText?: string;
};

/** The head of a panel in which something is set: cancel, what it is about, confirm. */
export function SheetHead({
  title,
  onCancel,
  onConfirm,
  cancelText = formatMessage({id: 'kit.cancel'}),
  confirmText = formatMessage({id: 'kit.confirm'}),
}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.head}>
      <Tappable fade={0.5} onPress={() => onCancel?.()} style={styles.button}>
        <FrameText style={styles.action}>{cancelText}</FrameText>
      </Tappable>
      <FrameText accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </FrameText>
      <Tappable fade={0.5} onPress={() => onConfirm?.()} style={[styles.button, styles.right]}>
        <FrameText style={styles.action}>{confirmText}</FrameText>
      </Tappable>
    </View>
  );
}

/**
 * The title may take up to 60% of the row. In a head 360 wide that is 216, which leaves 72 for
 * each button. A longer title wraps to a second line and is then cut.
 */
const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    head: {flexDirection: 'row', alignItems: 'center'},
    // Equal shares at both ends keep the title in the middle.
    button: {
      flex: 1,
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-xs'],
    },
    right: {alignItems: 'flex-end'},
    action: {fontSize: 14, color: colors.primary},
    title: {flexShrink: 1, maxWidth: '60%', fontSize: 18, textAlign: 'center', color: fonts.black3},
  });
