import {StyleSheet, Text} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {FRAME_GROWTH, type Theme, useStyles} from '@/components/theme';

type Props = {label: string; onPress: () => void; isBusy?: boolean};

/** A page's own action in words, for `extraText` of its header: "确定", "完成". */
export function HeaderButton({label, onPress, isBusy}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable hitSlop={12} aria-busy={isBusy} onPress={onPress}>
      <Text maxFontSizeMultiplier={FRAME_GROWTH} style={styles.label}>
        {label}
      </Text>
    </Tappable>
  );
}

const createStyles = ({colors}: Theme) => StyleSheet.create({label: {fontSize: 16, color: colors.primary}});
