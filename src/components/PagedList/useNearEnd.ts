import {useRef} from 'react';
import type {FlatListProps} from 'react-native';

type Handlers = Pick<FlatListProps<unknown>, 'onLayout' | 'onContentSizeChange' | 'onScroll'>;

/**
 * Tells a list that the buyer is near its end: once for the rows that it has, and again when he has been away from
 * there. The list's own `onEndReached` says nothing when the first rows don't fill the screen.
 */
export function useNearEnd(rows: unknown[], reach: () => void, onScroll: Handlers['onScroll']): Handlers {
  const place = useRef({screen: 0, content: 0, offset: 0});
  const told = useRef<unknown[]>(undefined);

  function look(change: Partial<typeof place.current>) {
    const {screen, content, offset} = Object.assign(place.current, change);
    if (!rows.length || !screen || !content) return;
    const isNear = content - screen - offset < screen / 2;
    if (isNear && told.current !== rows) reach();
    told.current = isNear ? rows : undefined;
  }

  return {
    onLayout: ({nativeEvent}) => look({screen: nativeEvent.layout.height}),
    onContentSizeChange: (_, content) => look({content}),
    onScroll: event => {
      const {contentOffset, contentSize} = event.nativeEvent;
      look({offset: contentOffset.y, content: contentSize.height});
      onScroll?.(event);
    },
  };
}
