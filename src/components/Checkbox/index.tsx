import {type ReactNode, useContext} from 'react';
import {Choice} from '@/components/Choice';
import {science} from '@/components/theme';
import {useFollowing} from '@/services/useFollowing';
import {CheckboxContext, CheckboxGroup} from './CheckboxGroup';

export {CheckboxContext, CheckboxGroup};

type Props = {
  /** With this property and without `onChange` the box only shows the state. */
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
  const {value: chosen, toggleChange} = useContext(CheckboxContext);
  const isOwned = 'checked' in props;
  const [own, setOwn] = useFollowing(checked);
  const isChecked = toggleChange ? chosen.includes(value) : own;

  function press() {
    if (toggleChange) {
      const position = chosen.indexOf(value);
      toggleChange(isChecked ? chosen.filter((_, index) => index !== position) : [...chosen, value]);
      return;
    }
    if (!('value' in props)) setOwn(!isChecked);
    onChange?.(!isChecked);
  }

  return (
    <Choice
      role="checkbox"
      isChecked={isChecked}
      color={color}
      size={size}
      onPress={toggleChange || onChange || !isOwned ? press : undefined}
      label={children}
      accessibilityLabel={props.accessibilityLabel}
    />
  );
}

Checkbox.Group = CheckboxGroup;
