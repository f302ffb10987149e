import {createContext, type ReactNode} from 'react';
import {useHeld} from '@/services/useHeld';

type Link = {
  value: readonly unknown[];
  /** The group's change call; outside a group there is none. */
  toggleChange?: (value: unknown[]) => void;
};

export const CheckboxContext = createContext<Link>({value: []});

type Props<Value> = {
  /** With this property the owner holds the list, and the group only asks for a change. */
  value?: Value[] | null;
  defaultValue?: Value[];
  onChange?: (value: Value[]) => void;
  children?: ReactNode;
};

/** Holds the chosen values of the check boxes anywhere below it. */
export function CheckboxGroup<Value>(props: Props<Value>) {
  const [held, hold] = useHeld(props, 'value', props.defaultValue);
  const value = held ?? [];

  function toggleChange(next: Value[]) {
    if (next === value) return;
    hold(next);
    props.onChange?.(next);
  }
  return (
    <CheckboxContext value={{value, toggleChange: toggleChange as Link['toggleChange']}}>
      {props.children}
    </CheckboxContext>
  );
}
