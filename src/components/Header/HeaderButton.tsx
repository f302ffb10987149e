import {StyleSheet} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  label: string;
  onPress: () => void;
  isBusy?: boolean;
  /** For what is offered by the way: "编辑", "明细". */
  quiet?: boolean;
};

/** A page's own action in words, for `extraText` of its header: "确定", "完成". */
export function HeaderButton({label, onPress, isBusy, quiet = false}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable hitSlop={12} aria-busy={isBusy} onPress={onPress}>
      <FrameText style={[styles.label, quiet && styles.quiet]}>{label}</FrameText>
    </Tappable>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    label: {fontSize: 16, color: colors.primary},
    quiet: {fontSize: 14, color: fonts.black2},
  });
