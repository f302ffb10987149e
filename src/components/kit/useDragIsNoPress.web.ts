import {useEffect, useRef} from 'react';
import type {View} from 'react-native';
import type {useDragIsNoPress as onPhone} from './useDragIsNoPress';

/** A browser counts a drag that ends on the button where it began as a press of that button. */
export const useDragIsNoPress: typeof onPhone = () => {
  const content = useRef<View>(null);
  const isMoving = useRef(false);
  useEffect(() => {
    const node = content.current as unknown as HTMLElement;
    const hold = (event: Event) => isMoving.current && event.stopPropagation();
    node.addEventListener('click', hold, true);
    return () => node.removeEventListener('click', hold, true);
  }, []);
  return {
    content,
    move: () => {
      isMoving.current = true;
    },
    rest: () => {
      isMoving.current = false;
    },
  };
};
