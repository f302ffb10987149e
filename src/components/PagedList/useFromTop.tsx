import {type ReactElement, type RefObject, useContext, useLayoutEffect, useRef} from 'react';
import {type FlatList, View} from 'react-native';
import {PaneIsOpen} from '@/components/kit';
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
  // In a closed tab, or beneath another page, a list can't be moved: it waits until it shows again.
  const isOpen = useContext(PaneIsOpen);
  function begin(content = place.current.content) {
    if (former.current === asked || !isOpen || !content) return;
    former.current = asked;
    place.current.offset = top();
    list.current?.scrollToOffset({offset: top(), animated: false});
  }
  useLayoutEffect(() => begin());

  return {
    list,
    /** To be called when the list's content has got another height: it has none while it can't be moved. */
    begin,
    /** The head, whose height tells where the rows begin. */
    measured: (head: ReactElement) => (
      <View
        onLayout={({nativeEvent}) => {
          const {width, height} = nativeEvent.layout;
          if (width) headHeight.current = height;
        }}
      >
        {head}
      </View>
    ),
    /** Without rows the list is still so high that it can stay there. */
    room: () => top() + place.current.screen,
  };
}
