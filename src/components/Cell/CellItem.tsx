import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {type IconName, Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {science, useStyles} from '@/components/theme';
import createStyles from './styles';

export type CellItemProps = {
  title?: ReactNode;
  titleNumberOfLines?: number;
  icon?: IconName | '';
  iconSize?: number;
  customIcon?: ReactNode;
  /** The right part. */
  value?: ReactNode;
  /** Stands there until something is chosen; the value is dark then, so that one sees what is still missing. */
  placeholder?: string;
  /** A second line under the row. */
  label?: ReactNode;
  hasArrow?: boolean;
  /** Without it the row does not react to taps. */
  clickable?: boolean;
  onPress?: () => void;
  /** A thin line under the row; a `Cell` sets it for all rows but the last. */
  border?: boolean;
  /** Title and value swap their looks. */
  transposition?: boolean;
  customHeadStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
};

/** One row: a title at the left, its value at the right. */
export function CellItem(props: CellItemProps) {
  const {title, icon, iconSize = 22, customIcon, value, label, hasArrow, clickable = false, onPress} = props;
  const {placeholder, border, transposition, customHeadStyle, customTitleStyle, titleNumberOfLines} = props;
  const styles = useStyles(createStyles);
  const titleLook = [styles.title, customTitleStyle];

  const row = (
    <>
      <View style={[styles.line, customHeadStyle]}>
        {Boolean(customIcon || icon) && (
          <View style={styles.icon}>
            {customIcon || (icon && <Icons name={icon} size={iconSize} color={science.fonts.black1} />)}
          </View>
        )}
        <View style={styles.left}>
          <TextOr numberOfLines={titleNumberOfLines} style={transposition ? styles.value : titleLook}>
            {title}
          </TextOr>
        </View>
        <TextOr
          style={[
            transposition ? titleLook : styles.value,
            styles.right,
            Boolean(placeholder && value) && styles.chosen,
          ]}
        >
          {placeholder && !value ? placeholder : value}
        </TextOr>
        {hasArrow && <Icons name="right" size={14} color={science.fonts.black4} style={styles.arrow} />}
      </View>
      <TextOr style={styles.label}>{label}</TextOr>
    </>
  );

  if (!clickable) return <View style={border && styles.border}>{row}</View>;
  return (
    <Tappable onPress={() => onPress?.()} style={border && styles.border}>
      {row}
    </Tappable>
  );
}

CellItem.displayName = 'CellItem';
