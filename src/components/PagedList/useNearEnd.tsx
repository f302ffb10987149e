import {useLayoutEffect, useRef} from 'react';
import type {FlatListProps} from 'react-native';

/** How far the list is scrolled, as last heard. */
export type Place = {screen: number; content: number; offset: number};

type Handlers = Pick<FlatListProps<unknown>, 'onLayout' | 'onContentSizeChange' | 'onScroll'>;

/**
 * Tells a list that the buyer is near its end: once for the rows that it has, and again when he has been away from
 * there. The list's own `onEndReached` says nothing when the first rows don't fill the screen. `lastLine` belongs into
 * the last line: a list draws its rows little by little, and is too short until that one is there.
 */
export function useNearEnd(rows: unknown[], reach: () => void, onScroll: Handlers['onScroll']) {
  const place = useRef<Place>({screen: 0, content: 0, offset: 0});
  const drawn = useRef<unknown[]>(undefined);
  const told = useRef<unknown[]>(undefined);

  function look(change: Partial<Place>) {
    const {screen, content, offset} = Object.assign(place.current, change);
    if (drawn.current !== rows || !screen || !content) return;
    const isNear = content - screen - offset < screen / 2;
    if (isNear && told.current !== rows) reach();
    told.current = isNear ? rows : undefined;
  }

  const handlers: Handlers = {
    // Beneath another page the content has no height, and the screen keeps its own.
    onLayout: ({nativeEvent}) => look({screen: nativeEvent.layout.height || place.current.screen}),
    onContentSizeChange: (_, content) => look({content}),
    onScroll: event => {
      const {contentOffset, contentSize} = event.nativeEvent;
      look({offset: contentOffset.y, content: contentSize.height});
      onScroll?.(event);
    },
  };
  const draw = () => {
    drawn.current = rows;
  };
  return {handlers, place, lastLine: <LastLine draw={draw} />};
}

function LastLine({draw}: {draw: () => void}) {
  useLayoutEffect(draw);
  return null;
}
