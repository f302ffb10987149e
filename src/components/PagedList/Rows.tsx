import {observer} from 'mobx-react-lite';
import {
  type Key,
  memo,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useRef,
} from 'react';
import {FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {PaneIsOpen, PullRefreshScroll} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {LoadMore} from '@/components/LoadMore';
import {NetworkRetry} from '@/components/NetworkRetry';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Line, linesOf} from '@/services/lines';
import type {PagedRows} from '@/services/usePagedList';
import {usePull} from '@/services/usePull';
import {useFromTop} from './useFromTop';
import {useNearEnd} from './useNearEnd';

/** What `usePagedList` gives, its rows perhaps arranged by the page. */
export type ShownRows<Row> = Omit<PagedRows<Row>, 'setRows' | 'expire'>;

export type RowsProps<Row> = {
  /**
   * Draws one row, which redraws alone when a store's value in it changes. All rows redraw when this is another
   * function: a page that redraws often keeps it outside of itself, or in `useCallback`.
   */
  row: (item: Row, index: number) => ReactNode;
  /** Names a row; its `id` unless said otherwise. */
  keyOf?: (item: Row) => Key | null | undefined;
  columns?: number;
  /** So many high cards fill a phone: they are drawn first, and the others behind them. */
  firstRows?: number;
  /** Scrolls away with the rows. */
  head?: ReactElement | false | null;
  /** Stays at the top edge when the head has scrolled away. */
  stickyHead?: ReactElement | false | null;
  /** Between two rows: an element, or an empty space so high. */
  separator?: ReactElement | number;
  /** Stands where there is nothing: a text, or an element of the page's own. */
  empty?: ReactNode;
  /** Under the last row; an empty text for none. */
  endText?: string;
  /** Stands for the first rows until they come. */
  placeholder?: ReactNode;
  /** False where a pull would reload nothing of use. */
  canPull?: boolean;
  /** What else a pull reloads, for example the page's head. */
  onPull?: () => Promise<unknown> | undefined;
  style?: StyleProp<ViewStyle>;
  /** Of the room that holds the rows. */
  contentStyle?: StyleProp<ViewStyle>;
} & Pick<FlatListProps<unknown>, 'onScroll' | 'keyboardShouldPersistTaps' | 'accessibilityRole' | 'testID'>;

/**
 * The first line of the list belongs to the sticky head. Until there are rows it stands there in any case: a list that
 * begins without a line draws the rows behind the first ones only when the phone is idle, and never under a finger.
 */
const FIRST_LINE = {key: 'first line'};

export function Rows<Row>(props: RowsProps<Row> & {list: ShownRows<Row>}) {
  const {list, row, keyOf = idOf, columns = 1, separator, head, stickyHead, ...others} = props;
  const {
    empty,
    endText,
    firstRows,
    placeholder,
    canPull = true,
    onPull,
    style,
    contentStyle,
    onScroll,
    ...rest
  } = others;
  const {rows, loadMore, reload} = list;
  const pull = usePull(() => Promise.all([reload(), onPull?.()]));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list names its rows in one way.
  const lines = useMemo(() => linesOf(rows, columns, keyOf), [rows, columns]);
  const {handlers, lastLine, place} = useNearEnd(rows, loadMore, onScroll);
  const fromTop = useFromTop(list.asked, place);
  const hasRows = rows.length > 0;

  const rowList = (
    <FlatList<Line<Row> | typeof FIRST_LINE>
      windowSize={7}
      initialNumToRender={firstRows}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...rest}
      {...handlers}
      onContentSizeChange={(width, height) => {
        fromTop.begin(height);
        handlers.onContentSizeChange?.(width, height);
      }}
      ref={fromTop.list}
      style={[styles.list, style]}
      // With rows in it the room is as high as they are: that tells the list when they don't fill the screen.
      contentContainerStyle={[!hasRows && [styles.standIn, {minHeight: fromTop.room()}], contentStyle]}
      data={stickyHead || !hasRows ? [FIRST_LINE, ...lines] : lines}
      keyExtractor={({key}) => key}
      renderItem={({item: line}) =>
        'items' in line ? (
          <>
            <RowLine line={line} row={row} columns={columns} separator={separator} />
            {line === lines[lines.length - 1] && lastLine}
          </>
        ) : (
          stickyHead || null
        )
      }
      stickyHeaderIndices={stickyHead ? [head ? 1 : 0] : undefined}
      ListHeaderComponent={head ? fromTop.measured(head) : undefined}
      ListFooterComponent={
        hasRows ? (
          <Foot list={list} endText={endText} />
        ) : (
          <StandIn list={list} empty={empty} placeholder={placeholder} />
        )
      }
      ListFooterComponentStyle={!hasRows && styles.standIn}
    />
  );
  return canPull ? <PullRefreshScroll {...pull}>{rowList}</PullRefreshScroll> : rowList;
}

const idOf = (item: unknown) => (item as {id?: Key} | null)?.id;

type RowLineProps<Row> = Pick<RowsProps<Row>, 'row' | 'separator'> & {line: Line<Row>; columns: number};

/** What stood there before stays as it is when the next page comes, or the list looks at its place while it scrolls. */
const isSameLine = (one: RowLineProps<unknown>, other: RowLineProps<unknown>) =>
  one.line.start === other.line.start &&
  one.line.items.length === other.line.items.length &&
  one.line.items.every((item, index) => item === other.line.items[index]) &&
  one.row === other.row &&
  one.columns === other.columns &&
  one.separator === other.separator;

const RowLine = memo(DrawnLine, isSameLine as never) as typeof DrawnLine;

function DrawnLine<Row>({line: {items, start}, row, columns, separator}: RowLineProps<Row>) {
  const gap = typeof separator === 'number' ? separator : 0;
  return (
    <>
      {start > 0 && (gap ? <View style={{height: gap}} /> : separator)}
      {columns === 1 ? (
        <SingleRow item={items[0]} index={start} row={row as RowsProps<unknown>['row']} />
      ) : (
        <View style={[styles.line, {gap}]}>
          {Array.from({length: columns}, (_, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is a place.
            <View key={column} style={styles.cell}>
              {column < items.length && (
                <SingleRow
                  item={items[column]}
                  index={start + column}
                  row={row as RowsProps<unknown>['row']}
                />
              )}
            </View>
          ))}
        </View>
      )}
    </>
  );
}

type SingleRowProps = {item: unknown; index: number; row: RowsProps<unknown>['row']};

const SingleRow = observer(function SingleRow({item, index, row}: SingleRowProps) {
  return row(item, index);
});

/** Keeps its height whatever it says, so that nothing jumps. */
function Foot<Row>({list, endText}: {list: ShownRows<Row>; endText?: string}) {
  const {phase, hasMore, loadMore} = list;
  if (!hasMore && endText === '') return null;
  return (
    <View style={styles.foot}>
      <LoadMore
        loading={phase === 'loadingMore'}
        onRetry={phase === 'failed' ? loadMore : undefined}
        noMore={!hasMore}
        noMoreText={endText}
      />
    </View>
  );
}

type StandInProps<Row> = Pick<RowsProps<Row>, 'empty' | 'placeholder'> & {list: ShownRows<Row>};

function StandIn<Row>({list, empty, placeholder = <SkeletonBlock.Card row={5} />}: StandInProps<Row>) {
  const {phase, hasMore, loadMore} = list;
  // The page shows none of the rows that have come, or they have been removed one by one.
  const goesOn = phase === 'ready' && hasMore;
  useEffect(() => {
    if (goesOn) loadMore();
  }, [goesOn, loadMore]);
  // Where no answer came, it asks again when the buyer comes back to the tab in which it stands.
  const isOpen = useContext(PaneIsOpen);
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (isOpen && !wasOpen.current && phase === 'failed' && !list.why) loadMore();
    wasOpen.current = isOpen;
  }, [isOpen, phase, list.why, loadMore]);
  if (goesOn || phase === 'loading' || phase === 'loadingMore') return placeholder;
  if (phase === 'failed') return <NetworkRetry isTimeout why={list.why} onRetry={loadMore} />;
  return <Nothing fills>{empty}</Nothing>;
}

const styles = StyleSheet.create({
  list: {flex: 1},
  standIn: {flexGrow: 1},
  line: {flexDirection: 'row'},
  cell: {flex: 1},
  foot: {height: 44, justifyContent: 'center'},
});
