import {useState} from 'react';
import type {LayoutChangeEvent, ViewStyle} from 'react-native';

const ARROW = 32;

/**
 * Both sides of a header are as wide as the wider one's content: the title stands in the middle and has all the rest.
 */
export function useSides() {
  const [widths, setWidths] = useState<{left?: number; right?: number}>({});
  const measure =
    (side: 'left' | 'right') =>
    ({nativeEvent}: LayoutChangeEvent) => {
      const width = Math.ceil(nativeEvent.layout.width);
      setWidths(old => (old[side] === width ? old : {...old, [side]: width}));
    };
  const {left, right} = widths;
  // Until they are measured, the sides have a quarter each.
  if (left === undefined || right === undefined) return {side: {flex: 2} satisfies ViewStyle, measure};
  const widest = Math.max(left, right);
  // A header without controls leaves the whole width to its title.
  const side: ViewStyle = {width: widest && Math.max(ARROW, widest)};
  return {side, measure};
}
