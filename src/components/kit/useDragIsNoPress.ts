import type {Ref} from 'react';
import type {View} from 'react-native';

type Guard = {
  /** Of the row's content. */
  content?: Ref<View>;
  /** The finger drags the row, and the row has come to rest. */
  move?: () => void;
  rest?: () => void;
};

/** Keeps a row that is dragged from being pressed. The phone does so by itself. */
export const useDragIsNoPress = (): Guard => ({});
