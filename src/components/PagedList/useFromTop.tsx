import {type ReactElement, type RefObject, useLayoutEffect, useRef} from 'react';
import {type FlatList, View} from 'react-native';
import type {Place} from './useNearEnd';

/**
 * The rows of another question begin at their top: left alone, a phone would show them from where the last ones were
 * left, and a browser from their foot. A head that has scrolled away stays away.
 */
export function useFromTop(asked: object, place: RefObject<Place>) {
  const list = useRef<FlatList>(null);
  const headHeight = useRef(0);
  const top = () => Math.min(place.current.offset, headHeight.current);
  const former = useRef(asked);
  useLayoutEffect(() => {
    if (former.current === asked) return;
    former.current = asked;
    place.current.offset = top();
    list.current?.scrollToOffset({offset: top(), animated: false});
  });

  return {
    list,
    /** The head, whose height tells where the rows begin. */
    measured: (head: ReactElement) => (
      <View
        onLayout={({nativeEvent}) => {
          headHeight.current = nativeEvent.layout.height;
        }}
      >
        {head}
      </View>
    ),
    /** Without rows the list is still so high that it can stay there. */
    room: () => top() + place.current.screen,
  };
}
