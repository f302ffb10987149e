import {isValidElement, type ReactNode, useContext} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';
import {CheckCircle} from '@/components/CheckCircle';
import {science, spacing} from '@/components/theme';
import {RadioButton} from './RadioButton';
import {RadioContext, RadioGroup} from './RadioGroup';

export {RadioButton, RadioContext, RadioGroup};

type Props = {
  /** What the radio stands for within its group. */
  value?: unknown;
  /** Draws it as chosen, whatever the group says. */
  checked?: boolean;
  color?: string;
  size?: number;
  disabled?: boolean;
  /** The label. */
  children?: ReactNode;
  accessibilityLabel?: string;
};

/** A round radio button; a tap chooses it in its `Radio.Group`. */
export function Radio(props: Props) {
  const {
    value,
    checked = false,
    color = science.colors.primary,
    size = 22,
    disabled = false,
    children,
  } = props;
  const group = useContext(RadioContext);
  const isDisabled = disabled || group.disabled;
  const isChosen = checked || (group.toggleChange !== undefined && value === group.value);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen, disabled: isDisabled}}
      accessibilityLabel={props.accessibilityLabel}
      // Outside a group a tap belongs to the row that the radio stands in.
      disabled={isDisabled || !group.toggleChange}
      hitSlop={8}
      onPress={() => group.toggleChange?.(value)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <CheckCircle isChecked={isChosen} color={color} size={group.size ?? size} disabled={isDisabled} />
      {isValidElement(children) || children === undefined ? (
        children
      ) : (
        <Text style={[styles.label, isDisabled && styles.disabledLabel]}>{children}</Text>
      )}
    </Pressable>
  );
}

Radio.Group = RadioGroup;
Radio.Button = RadioButton;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1, marginLeft: spacing['margin-xs'], fontSize: 12, color: science.fonts.black1},
  disabledLabel: {color: '#C8C9CC'},
  pressed: {opacity: 0.6},
});
