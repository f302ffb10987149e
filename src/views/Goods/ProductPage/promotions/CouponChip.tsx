import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {type Theme, useStyles} from '@/components/theme';

/** The name of a coupon on a small ticket, with a half circle cut into each side. */
export function CouponChip({name}: {name: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.chip}>
      <FrameText numberOfLines={1} style={styles.name}>
        {name}
      </FrameText>
      <View style={[styles.notch, styles.left]} />
      <View style={[styles.notch, styles.right]} />
    </View>
  );
}

const NOTCH = 6;

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    // The edge belongs to the text: so the notches cover it, and what stands out of them is cut off.
    chip: {flexShrink: 1, overflow: 'hidden'},
    name: {
      paddingHorizontal: paddings['padding-xs'],
      borderWidth: 0.5,
      borderRadius: 2,
      borderColor: colors.promotion,
      fontSize: 10,
      lineHeight: 17,
      color: colors.promotion,
    },
    notch: {
      position: 'absolute',
      top: '50%',
      marginTop: -NOTCH / 2,
      width: NOTCH,
      height: NOTCH,
      borderWidth: 0.5,
      borderRadius: NOTCH / 2,
      borderColor: colors.promotion,
      backgroundColor: colors.background,
    },
    left: {left: -NOTCH / 2},
    right: {right: -NOTCH / 2},
  });
