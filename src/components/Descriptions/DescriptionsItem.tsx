/*
 * Draws a label with its mark and, beside it, the value, in one row. It keeps no state of its own:
 * a grid clones the item with a cell width, a mark and a label width, and these arrive here as
 * plain props.
 */
import type {ReactNode} from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {TextOr} from '@/components/TextOr';
import {type Theme, useStyles} from '@/components/theme';

export type DescriptionsItemProps = {
  label?: ReactNode;
  /**
   * A ':' given here looks the same as the default, so inside a grid the grid's mark replaces it.
   */
  colon?: string;
  /** Without one the pair takes the room that it needs. */
  width?: DimensionValue;
  /**
   * Used as a minimum, so a longer label can still widen its area. The grid takes 'auto' for not
   * set and puts its shared width in.
   */
  labelWidth?: DimensionValue;
  /** How many lines a text value may take. */
  numberOfLines?: number;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the mark as well, so a fontSize given here also replaces the mark's smaller 10.
   */
  customLabelStyle?: StyleProp<TextStyle>;
  customContentStyle?: StyleProp<TextStyle>;
  customContentWrapStyle?: StyleProp<ViewStyle>;
  /** The value. */
  children?: ReactNode;
};

/** One label with its value. */
export function DescriptionsItem({
  label,
  colon = ':',
  width,
  labelWidth,
  numberOfLines,
  customStyle,
  customLabelStyle,
  customContentStyle,
  customContentWrapStyle,
  children,
}: DescriptionsItemProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.item, width !== undefined && {width, flexBasis: width}, customStyle]}>
      <View style={[styles.labelArea, {minWidth: labelWidth}]}>
        <Text style={[styles.label, customLabelStyle]}>
          {label}
          <Text style={[styles.colon, customLabelStyle]}>{colon}</Text>
        </Text>
      </View>
      <View style={[styles.valueArea, customContentWrapStyle]}>
        <TextOr numberOfLines={numberOfLines} style={[styles.value, customContentStyle]}>
          {children}
        </TextOr>
      </View>
    </View>
  );
}

// The grid knows its items by this string. Without it the comparison would be undefined with
// undefined, and children of other unnamed types would be given the grid's props too.
DescriptionsItem.displayName = 'DescriptionsItem';

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    item: {flexDirection: 'row', paddingVertical: paddings['padding-xxs']},
    // Larger letters take more than the width that was meant for them.
    labelArea: {flexDirection: 'row', flexShrink: 0, maxWidth: '60%', marginRight: margins['margin-xxs']},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black2},
    colon: {fontSize: 10, lineHeight: 18, color: fonts.black2},
    valueArea: {flexGrow: 1, flexShrink: 1},
    value: {fontSize: 12, lineHeight: 18, color: fonts.black1},
  });
