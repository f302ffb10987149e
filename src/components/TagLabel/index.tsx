import type {ReactElement, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {ThemeColor} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';

type Colours = {border: string; text: string; fill: string};

const TYPES = {
  default: {border: science.fonts.black3, text: science.fonts.black2, fill: '#F2F4F5'},
  primary: {border: science.colors.primary, text: science.colors.primary, fill: science.colors.primary_d},
  danger: {border: science.colors.promotion, text: science.colors.promotion, fill: ThemeColor.red[1]},
  success: {border: '#00A98F', text: '#00A98F', fill: ThemeColor.green[1]},
  // Its border's yellow could not be read as a text.
  warning: {border: '#FFE58F', text: '#AD6800', fill: ThemeColor.yellow[1]},
  purple: {border: '#9100F9', text: '#9100F9', fill: ThemeColor.violet[1]},
} satisfies Record<string, Colours>;

type Props = {
  name?: ReactNode;
  type?: keyof typeof TYPES;
  /** An outline, or a filled label. */
  mode?: 'ghost' | 'inner';
  /** Of the text in "ghost" mode, of the fill in "inner" mode. */
  color?: string;
  innerTextColor?: string;
  icon?: ReactElement | false | null;
  /** Fully rounded ends. */
  round?: boolean;
};

/** The small label beside a product or an order: new, expired, a discount. */
export function TagLabel({name, type, mode = 'ghost', color, innerTextColor, icon, round = false}: Props) {
  const styles = useStyles(createStyles);
  const colours: Colours = TYPES[type ?? 'default'] ?? {
    ...TYPES.default,
    text: science.fonts.black2,
    fill: 'transparent',
  };
  const isInner = mode === 'inner';
  const fill = color || colours.fill;
  const ownText = isInner ? innerTextColor || '#000000' : color || '#FFFFFF';
  const hasOwnText = !type || Boolean(isInner ? innerTextColor : color);
  return (
    <View
      style={[
        styles.label,
        round && styles.round,
        isInner ? {borderColor: fill, backgroundColor: fill} : {borderColor: colours.border},
      ]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <FrameText numberOfLines={1} style={[styles.text, {color: hasOwnText ? ownText : colours.text}]}>
        {name}
      </FrameText>
    </View>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    label: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 0.5,
      borderRadius: 4,
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: 2,
    },
    round: {borderRadius: 999},
    icon: {marginRight: margins['margin-xxs']},
    text: {fontSize: 12, flexShrink: 1},
  });
