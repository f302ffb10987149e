import {createContext, type ReactNode, useState} from 'react';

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
  const [own, setOwn] = useState(props.defaultValue ?? []);
  const isOwned = 'value' in props;
  const value = isOwned ? (props.value ?? []) : own;

  function toggleChange(next: Value[]) {
    if (next === value) return;
    if (!isOwned) setOwn(next);
    props.onChange?.(next);
  }
  return (
    <CheckboxContext value={{value, toggleChange: toggleChange as Link['toggleChange']}}>
      {props.children}
    </CheckboxContext>
  );
}
