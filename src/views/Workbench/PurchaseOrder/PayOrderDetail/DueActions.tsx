import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {type IconName, Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

/** What can be done with the payment that is due. */
export function DueActions({onChange, onPay}: {onChange: () => void; onPay: () => void}) {
  const styles = useStyles(createStyles);
  const action = (label: TextId, icon: IconName, color: string, onPress: () => void) => (
    <Tappable onPress={onPress} style={styles.action}>
      <Icons name={icon} size={16} color={color} />
      <FrameText style={[styles.text, {color}]}>{formatMessage({id: label})}</FrameText>
    </Tappable>
  );
  return (
    <>
      {action('workbench.xiugaizhifufang', 'edit', science.fonts.black2, onChange)}
      <View style={styles.between} />
      {action('workbench.zhifudingdan', 'checkcircleo', science.colors.primary, onPay)}
    </>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    between: {width: 1, height: 20, backgroundColor: colors.border},
    action: {
      flex: 1,
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
    },
    text: {flexShrink: 1, fontSize: 14, textAlign: 'center'},
  });
