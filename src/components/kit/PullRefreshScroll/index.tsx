import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {PullHeader} from './PullHeader';

type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export type PullRefreshScrollProps = Omit<ScrollViewProps, 'refreshControl'> & {
  /** True while the page reloads. */
  refreshing: boolean;
  /** The user has pulled the content down and let go. */
  onRefresh?: () => void;
  /** Style of the area that a pull uncovers. */
  HeaderStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Scrolls its children, and reloads when pulled down. A single vertical list among them scrolls by itself, so that
 * it goes on drawing only the rows near the screen.
 */
export function PullRefreshScroll(props: PullRefreshScrollProps) {
  const {refreshing, onRefresh, HeaderStyle, onScroll, children, ...rest} = props;
  const header = <PullHeader refreshing={refreshing} onRefresh={onRefresh} headerStyle={HeaderStyle} />;
  const list = onlyList(children);
  if (list) {
    const both: OnScroll = event => {
      list.props.onScroll?.(event);
      onScroll?.(event);
    };
    return cloneElement(list, {
      scrollEventThrottle: 16,
      // Three screens on either side; the list's own default of ten holds hundreds of rows.
      windowSize: 7,
      ...rest,
      ...list.props,
      refreshControl: header,
      onScroll: both,
    });
  }
  return (
    <ScrollView scrollEventThrottle={16} {...rest} onScroll={onScroll} refreshControl={header}>
      {children}
    </ScrollView>
  );
}

type ListProps = ScrollViewProps & {renderItem?: unknown; windowSize?: number};

function onlyList(children: ReactNode): ReactElement<ListProps> | undefined {
  const [child, ...others] = Children.toArray(children);
  if (others.length || !isValidElement<ListProps>(child)) return undefined;
  return child.props.renderItem && !child.props.horizontal ? child : undefined;
}
