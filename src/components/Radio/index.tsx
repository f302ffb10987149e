import {type ReactNode, useContext} from 'react';
import {Choice} from '@/components/Choice';
import {science} from '@/components/theme';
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
  const {toggleChange} = group;
  return (
    <Choice
      role="radio"
      isChecked={checked || (toggleChange !== undefined && value === group.value)}
      color={color}
      size={group.size ?? size}
      disabled={disabled || group.disabled}
      onPress={toggleChange && (() => toggleChange(value))}
      label={children}
      accessibilityLabel={props.accessibilityLabel}
    />
  );
}

Radio.Group = RadioGroup;
Radio.Button = RadioButton;
