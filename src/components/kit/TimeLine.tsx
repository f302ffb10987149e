/*
 * Draws a vertical list of entries, each with a dot, title and time in a head row and its content
 * beneath, beside a stretch of rail. It holds no state: the caller names the current entry, whose
 * dot and title get the active colours. The layout leans on the kit's View, which lays children
 * out in a row by default, so the list and its entries ask for a column explicitly while head and
 * body stay rows.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Text} from './Text';
import {theme} from './theme';
import {View} from './View';

/**
 * A plain string or number as content takes the timeline's text style; elements keep their own.
 */
export type TimeLineRecord = {title?: string; time?: string; content?: ReactNode};

export type TimeLineProps = {
  /**
   * Null or undefined draws an empty column, so a page can pass its data before it has loaded.
   */
  dataSource: TimeLineRecord[] | null | undefined;
  /** Position of the current entry. */
  current?: number;
  size?: 'small' | 'default' | 'large';
  /** Laid over the current entry's dot. */
  activeStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Has no effect, nor has `lineStyle`. */
  statusStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
};

const tokens = theme.timeLine;

/**
 * Dot diameter and rail thickness for each size. The rail stands centred in a box as wide as the
 * dot, so it runs under the dot's middle whichever size is chosen.
 */
const SIZES = {
  small: {dot: tokens.smallSize, line: tokens.smallWidth},
  default: {dot: tokens.defaultSize, line: tokens.defaultWidth},
  large: {dot: tokens.largeSize, line: tokens.largeWidth},
};

/** Entries below each other, each with a dot on a common rail. */
export function TimeLine(props: TimeLineProps) {
  const {
    dataSource,
    current,
    size = 'default',
    activeStyle,
    itemStyle,
    titleContainerStyle,
    contentStyle,
    style,
  } = props;
  const {dot, line} = SIZES[size];
  return (
    <View style={[styles.column, style]}>
      {dataSource?.map(({title, time, content}, position) => {
        // When current is left out, no position equals it and no entry is highlighted.
        const isCurrent = position === current;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its position.
          <View key={position} style={[styles.column, itemStyle]}>
            <View style={[styles.head, titleContainerStyle]}>
              <View
                style={[styles.dot, {width: dot, height: dot}, isCurrent && [styles.currentDot, activeStyle]]}
              />
              <View style={styles.titles}>
                <Text style={[styles.title, isCurrent && styles.currentTitle]}>{title}</Text>
                <Text style={styles.time}>{time}</Text>
              </View>
            </View>
            <View>
              <View style={[styles.rail, {width: dot}]}>
                <View style={{width: line, height: '100%', backgroundColor: tokens.defaultColor}} />
              </View>
              <View style={[styles.content, contentStyle]} textStyle={styles.text}>
                {content}
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The dot and the rail share the same right margin, so titles and content begin at the same left
 * edge; change both together. The content's top and bottom padding lies inside the row that the
 * rail fills, which lets the rail run on through the space between entries.
 */
const styles = StyleSheet.create({
  column: {flexDirection: 'column'},
  head: {width: '100%', alignItems: 'center'},
  dot: {marginRight: tokens.marginSize, borderRadius: 999, backgroundColor: tokens.defaultColor},
  currentDot: {backgroundColor: tokens.activeColor},
  titles: {flex: 1, alignItems: 'center', justifyContent: 'space-between'},
  title: {flexShrink: 1, fontSize: theme.size.h6, color: tokens.titleColor},
  currentTitle: {color: tokens.titleActiveColor, fontWeight: '500'},
  time: {marginLeft: theme.size.marginSmall, fontSize: theme.size.h6, color: tokens.timeColor},
  rail: {marginRight: tokens.marginSize, justifyContent: 'center'},
  content: {flex: 1, paddingTop: tokens.contentPadTop, paddingBottom: tokens.contentPadBottom},
  text: {fontSize: theme.size.h6, color: theme.colors.font2},
});
