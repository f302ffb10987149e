import {type RefObject, useState} from 'react';
import {type KeyboardEvent, useWindowDimensions, type View} from 'react-native';

/** What stays of the page above an open popup. */
const PAGE_ABOVE = 212;
const LEAST_ABOVE = 44;

/**
 * The height of the popup's content, and how far it rises so that the phone's keyboard covers none of it. Where the
 * phone makes the whole window smaller, nothing is covered.
 */
export function useRoomForKeyboard(content: RefObject<View | null>) {
  const {height: screen} = useWindowDimensions();
  const [keyboard, setKeyboard] = useState({height: 0, covered: 0});

  const onKeyboardDidShow = ({endCoordinates: {screenY, height}}: KeyboardEvent) => {
    content.current?.measureInWindow((_x, top, _width, contentHeight) => {
      setKeyboard(({covered}) => ({height, covered: Math.max(0, top + contentHeight + covered - screenY)}));
    });
  };

  return {
    isTyping: keyboard.height > 0,
    height: Math.min(screen - PAGE_ABOVE, screen - keyboard.height - LEAST_ABOVE),
    covered: keyboard.covered,
    onKeyboardDidShow,
    onKeyboardDidHide: () => setKeyboard({height: 0, covered: 0}),
  };
}
