import {
  createContext,
  type ReactNode,
  startTransition,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {Dimensions, View} from 'react-native';

/** In screens from the top edge: content is built half a screen below the lower edge. */
const AHEAD = 1.5;

type Check = () => void;

/** The places of one scrolling page that still wait for their turn. */
export const WaitingContext = createContext<Set<Check> | undefined>(undefined);

/** For a scrolling page: wraps its content, and looks after every scroll which places have come near the screen. */
export function useNearScreen() {
  const waiting = useMemo(() => new Set<Check>(), []);
  const look = useCallback(() => {
    for (const check of waiting) check();
  }, [waiting]);
  return {waiting, look};
}

export const NearScreenProvider = WaitingContext.Provider;

/**
 * Where a view stands on the screen. A browser tells it at once: asked as a phone is, it would do so in a task of its own
 * for each view, and lay the page out anew for each.
 */
export function findPlace(view: View | null, tell: (top: number, width: number) => void) {
  const place = view?.getBoundingClientRect?.();
  if (place) tell(place.top, place.width);
  else view?.measureInWindow((_x, y, width) => tell(y, width));
}

type Props = {
  /** About how high the content will be, so that what follows keeps its distance. */
  height: number;
  children: ReactNode;
};

/** Content that is built, and asks for its goods, when the page comes near it. */
export function NearScreen({height, children}: Props) {
  const waiting = useContext(WaitingContext);
  const place = useRef<View>(null);
  const [isNear, setIsNear] = useState(waiting === undefined);

  useEffect(() => {
    if (isNear || !waiting) return undefined;
    const check = () =>
      findPlace(place.current, (y, width) => {
        // Under another page a place has no size.
        if (width > 0 && y < AHEAD * Dimensions.get('window').height) startTransition(() => setIsNear(true));
      });
    waiting.add(check);
    check();
    return () => {
      waiting.delete(check);
    };
  }, [isNear, waiting]);

  return isNear ? children : <View ref={place} style={{height}} />;
}
