import {Children, type ReactNode} from 'react';
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View} from 'react-native';
import {BlockBoundary} from '@/components/BlockBoundary';
import {Empty} from '@/components/Empty';
import {useFadingHeader, useStatusBarHeight} from '@/components/Header';
import {PullRefreshScroll} from '@/components/kit';
import {NearScreenProvider, useNearScreen} from '@/components/NearScreen';
import {NetworkRetry} from '@/components/NetworkRetry';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  /** What the home is laid out by; a new one gives blocks that have failed another try. */
  template: unknown;
  refreshing: boolean;
  onRefresh: () => void;
  /** There is no template, and none on its way; the buyer can try again. */
  hasFailed: boolean;
  /** What the gateway said, where it was not the connection that failed. */
  why?: string;
  /** Says so in words of its own. */
  failure?: ReactNode;
  /** The operator has put nothing on the page yet. */
  isEmpty?: boolean;
  /** Says so in a way of its own. */
  empty?: ReactNode;
  /** Colour of the ground that a pull uncovers. */
  pullColor?: string;
  /** Stands above the column and stays there. */
  head?: ReactNode;
  /** A header that fades in above the page as the page's own scrolls away; else only the status bar gets a ground. */
  overlay?: ReactNode;
  /** What opens above the whole page. */
  popup?: ReactNode;
  /** The blocks, from top to bottom. One that fails is left out. */
  children: ReactNode;
};

/** How much of the floating header shows at a scroll offset. */
export function overlayOpacity(offset: number): number {
  if (offset < 80) return 0;
  return Math.min(offset / 120, 1);
}

/** What the homes of all kinds of malls have in common: one column of blocks that can be pulled down to reload. */
export function HomeFrame(props: Props) {
  const {template, refreshing, onRefresh, hasFailed, why, failure, isEmpty = false, empty} = props;
  const {pullColor = '#FFFFFF', head, overlay, popup, children} = props;
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  const {waiting, look} = useNearScreen();
  const floating = useFadingHeader(overlayOpacity);

  function onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    floating.onScroll(event);
    look();
  }

  return (
    <View style={styles.page}>
      {head}
      <PullRefreshScroll
        refreshing={refreshing}
        onRefresh={onRefresh}
        HeaderStyle={{backgroundColor: pullColor}}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        onContentSizeChange={look}
        contentContainerStyle={styles.content}
      >
        <NearScreenProvider value={waiting}>
          {Children.map(children, block => block && <BlockBoundary of={template}>{block}</BlockBoundary>)}
        </NearScreenProvider>
        {hasFailed && (
          <View style={styles.notice}>
            {failure || <NetworkRetry isTimeout why={why} onRetry={onRefresh} />}
          </View>
        )}
        {isEmpty && (
          <View style={styles.notice}>
            {empty || <Empty description={formatMessage({id: 'shop.home.empty'})} />}
          </View>
        )}
      </PullRefreshScroll>
      {/* Out of the layout while invisible: it must not take the taps of the header beneath. */}
      <Animated.View style={[styles.overlay, floating.style, !floating.isShown && styles.away]}>
        <BlockBoundary of={template}>
          {overlay ?? (!head && <View style={[styles.statusBar, {height: statusBarHeight}]} />)}
        </BlockBoundary>
      </Animated.View>
      <BlockBoundary of={template}>{popup}</BlockBoundary>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    content: {paddingBottom: paddings['padding-xs']},
    notice: {
      margin: margins['margin-xs'],
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    overlay: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 9},
    statusBar: {backgroundColor: colors.background},
    away: {display: 'none'},
  });
