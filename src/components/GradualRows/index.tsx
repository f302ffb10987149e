import {
  type Key,
  memo,
  type ReactElement,
  startTransition,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {Dimensions, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {findPlace, WaitingContext} from '@/components/NearScreen';
import {type Line, linesOf} from '@/services/lines';
import {type Range, rangeNear} from './rangeNear';

/** In screens from the top edge. */
const FIRST_FRAME = 0.5;

type Props<Item> = {
  data: Item[];
  keyOf: (item: Item) => Key;
  /** Draws an item that has no state of its own: it goes when the page has left it far behind. */
  renderItem: (item: Item) => ReactElement;
  columns?: 1 | 2;
  /** About how high a row will be, so that what follows keeps its distance. */
  rowHeight: number | ((item: Item) => number);
  /** Style of every row; the items of one share its width. */
  rowStyle?: StyleProp<ViewStyle>;
};

/**
 * A long list inside a page that scrolls as a whole: only the rows near the screen are built. Where the others would be
 * follows from their heights, so that a scroll measures one place however many there are.
 */
export function GradualRows<Item>(props: Props<Item>) {
  const {data, keyOf, renderItem, columns = 1, rowHeight, rowStyle} = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list names its rows in one way.
  const lines = useMemo(() => linesOf(data, columns, keyOf), [data, columns]);
  const [measured] = useState(() => new Map<string, number>());
  const heightsOf = (some: Line<Item>[]) =>
    some.map(
      ({key, items}) =>
        measured.get(key) ?? (typeof rowHeight === 'number' ? rowHeight : rowHeight(items[0])),
    );
  const {frame, from, to} = useRangeNear(() => heightsOf(lines));
  const room = (away: Line<Item>[]) => (
    <View style={{height: heightsOf(away).reduce((sum, height) => sum + height, 0)}} />
  );
  return (
    <View ref={frame}>
      {room(lines.slice(0, from))}
      {lines.slice(from, to).map(line => (
        <Row
          key={line.key}
          line={line}
          columns={columns}
          style={rowStyle}
          renderItem={renderItem as Props<unknown>['renderItem']}
          measured={measured}
        />
      ))}
      {room(lines.slice(to))}
    </View>
  );
}

/** Looks with every scroll of the page which rows have come near the screen. Elsewhere all of them stand there. */
function useRangeNear(heights: () => number[]) {
  const waiting = useContext(WaitingContext);
  const frame = useRef<View>(null);
  const [range, setRange] = useState<Range>({from: 0, to: waiting ? 0 : Number.POSITIVE_INFINITY});
  const wanted = useRef(range);

  // The first frame has rows in the upper half of the screen. What follows them comes as soon as that is drawn.
  const hasRows = heights().length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks once, when there are rows.
  useLayoutEffect(() => {
    if (!waiting || !hasRows || wanted.current.to) return;
    const place = frame.current?.getBoundingClientRect?.();
    if (!place?.width) return;
    const screen = Dimensions.get('window').height;
    wanted.current = rangeNear(place.top, heights(), screen, wanted.current, FIRST_FRAME);
    setRange(wanted.current);
  }, [waiting, hasRows]);

  useEffect(() => {
    if (!waiting) return undefined;
    const check = () =>
      findPlace(frame.current, (y, width) => {
        // Under another page a place has no size.
        if (width === 0) return;
        const now = wanted.current;
        const next = rangeNear(y, heights(), Dimensions.get('window').height, now);
        if (next.from === now.from && next.to === now.to) return;
        wanted.current = next;
        startTransition(() => setRange(next));
      });
    waiting.add(check);
    check();
    return () => {
      waiting.delete(check);
    };
  });
  return {frame, ...range};
}

type RowProps = Pick<Props<unknown>, 'renderItem'> & {
  line: Line<unknown>;
  columns: number;
  style: StyleProp<ViewStyle>;
  measured: Map<string, number>;
};

/** Stays as it is when others come and go. */
const Row = memo(function Row({line: {key, items}, columns, style, renderItem, measured}: RowProps) {
  return (
    // The outer view's height holds the row's margins, too.
    <View onLayout={({nativeEvent}) => measured.set(key, nativeEvent.layout.height)}>
      <View style={[styles.row, style]}>
        {Array.from({length: columns}, (_, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is a place.
          <View key={column} style={styles.cell}>
            {column < items.length && renderItem(items[column])}
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({row: {flexDirection: 'row'}, cell: {flex: 1}});
