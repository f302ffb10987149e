import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {type IconName, Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

/** The bar at the foot of a product page: small ways out at the left, the buttons that buy at the right. */
export function GoodsAction({children}: {children: ReactNode}) {
  const styles = useStyles(createStyles);
  return <View style={styles.bar}>{children}</View>;
}

type IconProps = {text: string; icon: IconName; color?: string; size?: number; onClick?: () => void};

GoodsAction.Icon = function ActionIcon({
  text,
  icon,
  color = science.fonts.black1,
  size = 20,
  onClick,
}: IconProps) {
  const styles = useStyles(createStyles);
  return (
    <Tappable fade={1} hitSlop={4} onPress={onClick} style={styles.icon}>
      <Icons name={icon} size={size} color={color} />
      <FrameText numberOfLines={1} style={styles.iconText}>
        {text}
      </FrameText>
    </Tappable>
  );
};

/** An equal share of the room beside the icons, for one button. */
GoodsAction.Button = function ActionButton({children}: {children: ReactNode}) {
  return <View style={{flex: 1}}>{children}</View>;
};

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      backgroundColor: colors.background,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.line,
    },
    icon: {minWidth: 40, alignItems: 'center', gap: 2},
    iconText: {fontSize: 10, textAlign: 'center', color: fonts.black1},
  });
