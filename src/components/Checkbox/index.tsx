import {isValidElement, type ReactNode, useContext, useState} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';
import {CheckCircle} from '@/components/CheckCircle';
import {science, spacing} from '@/components/theme';
import {CheckboxContext, CheckboxGroup} from './CheckboxGroup';

export {CheckboxContext, CheckboxGroup};

type Props = {
  checked?: boolean;
  /** What the box stands for within a group. */
  value?: unknown;
  /** The state that a tap asks for, outside a group. */
  onChange?: (checked: boolean) => void;
  color?: string;
  size?: number;
  /** The label. */
  children?: ReactNode;
  accessibilityLabel?: string;
};

/** A round check box, alone or in a `Checkbox.Group`. */
export function Checkbox(props: Props) {
  const {checked = false, value, onChange, color = science.colors.primary, size = 18, children} = props;
  const group = useContext(CheckboxContext);
  const [own, setOwn] = useState(checked);
  const [followed, setFollowed] = useState(checked);
  if ('checked' in props && checked !== followed) {
    setFollowed(checked);
    setOwn(checked);
  }
  const isChecked = group.toggleChange ? group.value.includes(value) : own;

  function press() {
    if (group.toggleChange) {
      const position = group.value.indexOf(value);
      group.toggleChange(
        isChecked ? group.value.filter((_, index) => index !== position) : [...group.value, value],
      );
      return;
    }
    if (!('value' in props)) setOwn(!isChecked);
    onChange?.(!isChecked);
  }

  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{checked: isChecked}}
      accessibilityLabel={props.accessibilityLabel}
      hitSlop={8}
      onPress={press}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <CheckCircle isChecked={isChecked} color={color} size={size} />
      {isValidElement(children) || children === undefined ? (
        children
      ) : (
        <Text style={styles.label}>{children}</Text>
      )}
    </Pressable>
  );
}

Checkbox.Group = CheckboxGroup;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1, marginLeft: spacing['margin-xs'], fontSize: 12, color: science.fonts.black1},
  pressed: {opacity: 0.6},
});
