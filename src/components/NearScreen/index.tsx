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

/** In screens from the top edge: content is built half a screen below the lower edge, and goes two screens away. */
const AHEAD = 1.5;
const GONE = 3;
const BEHIND = 2;

type Check = () => void;

/** The places of one scrolling page that still wait for their turn. */
const WaitingContext = createContext<Set<Check> | undefined>(undefined);

/** For a scrolling page: wraps its content, and looks after every scroll which places have come near the screen. */
export function useNearScreen() {
  const waiting = useMemo(() => new Set<Check>(), []);
  const look = useCallback(() => {
    for (const check of waiting) check();
  }, [waiting]);
  return {waiting, look};
}

export const NearScreenProvider = WaitingContext.Provider;

type Props = {
  /** About how high the content will be, so that what follows keeps its distance. */
  height: number;
  /** For content without a state of its own: it goes again when the page has left it far behind. */
  leaves?: boolean;
  children: ReactNode;
};

/** Content that is built, and asks for its goods, when the page comes near it. */
export function NearScreen({height, leaves = false, children}: Props) {
  const waiting = useContext(WaitingContext);
  const place = useRef<View>(null);
  const [isNear, setIsNear] = useState(waiting === undefined);
  const [measured, setMeasured] = useState(height);
  const isSettled = isNear && !leaves;

  useEffect(() => {
    if (isSettled || !waiting) return undefined;
    const check = () =>
      place.current?.measureInWindow((_x, y, width, ownHeight) => {
        // Under another page a place has no size.
        if (width === 0) return;
        const screen = Dimensions.get('window').height;
        const isBehind = leaves && y + ownHeight < -BEHIND * screen;
        const next = !isBehind && y < (isNear ? GONE : AHEAD) * screen;
        if (next !== isNear) startTransition(() => setIsNear(next));
      });
    waiting.add(check);
    check();
    return () => {
      waiting.delete(check);
    };
  }, [isNear, isSettled, leaves, waiting]);

  if (isSettled) return children;
  if (!isNear) return <View ref={place} style={{height: measured}} />;
  return (
    <View ref={place} onLayout={({nativeEvent}) => setMeasured(nativeEvent.layout.height)}>
      {children}
    </View>
  );
}
