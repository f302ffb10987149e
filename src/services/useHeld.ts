import {useState} from 'react';

/** The value of a widget: its owner's when he passes the property, even an empty one, else one that the widget keeps. */
export function useHeld<Props extends object, Name extends keyof Props>(
  props: Props,
  name: Name,
  first?: Props[Name],
) {
  const [own, setOwn] = useState(first);
  return [name in props ? props[name] : own, setOwn] as const;
}
