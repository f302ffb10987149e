import {type ReactNode, useEffect, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import {Cell} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

export type IndexesSection<Item = {name: string}> = {
  /** Stands on the rail. */
  key: string;
  title?: string;
  items: Item[];
};

/** The page draws what its sections hold; without that, each item's name is a row. */
type Content<Section> =
  | {list: Section[] | null | undefined; customRenderContent: (section: Section) => ReactNode}
  | {list: IndexesSection[] | null | undefined; customRenderContent?: undefined};

type Props<Section> = Content<Section> & {
  /** Draws the area above the sections, which gets a key on the rail as well. */
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  topKey?: string;
  bottomKey?: string;
  /** The key to scroll to, whenever it changes. */
  active?: string;
  customScrollStyle?: StyleProp<ViewStyle>;
  customGroupStyle?: StyleProp<ViewStyle>;
};

/** A long list in sections, with a rail of their keys at the right edge. */
export function Indexes<Section extends IndexesSection<unknown>>({
  renderHeader,
  renderFooter,
  topKey = 'Top',
  bottomKey = '#',
  active,
  customScrollStyle,
  customGroupStyle,
  ...content
}: Props<Section>) {
  const styles = useStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  /** Where each key's area begins. */
  const tops = useRef<Record<string, number>>({});
  const [shown, setShown] = useState(0);

  const sections = content.customRenderContent
    ? (content.list ?? []).map(section => ({section, drawn: content.customRenderContent(section)}))
    : (content.list ?? []).map(section => ({section, drawn: <Rows items={section.items} />}));
  const sectionKeys = sections.map(({section}) => section.key);
  const keys = [...(renderHeader ? [topKey] : []), ...sectionKeys, ...(renderFooter ? [bottomKey] : [])];
  // What stands below the sections is never scrolled to by itself: it has no screen of its own to fill.
  const lastSection = keys.length - (renderFooter ? 2 : 1);

  function scrollTo(key: string) {
    const target = keys[Math.min(keys.indexOf(key), lastSection)];
    const top = tops.current[target];
    if (top !== undefined) scroller.current?.scrollTo({y: top, animated: true});
  }

  const measure = (key: string) => (event: {nativeEvent: {layout: {y: number}}}) => {
    tops.current[key] = event.nativeEvent.layout.y;
    if (active !== undefined) scrollTo(active);
  };

  const latestScrollTo = useRef(scrollTo);
  latestScrollTo.current = scrollTo;
  useEffect(() => {
    if (active !== undefined) latestScrollTo.current(active);
  }, [active]);

  /** The last sections are too short to reach the top: at the end of the list the tapped one counts. */
  const tapped = useRef(0);
  function choose(key: string, index: number) {
    tapped.current = Math.min(index, lastSection);
    setShown(tapped.current);
    scrollTo(key);
  }

  function follow({contentOffset: {y}, contentSize, layoutMeasurement}: NativeScrollEvent) {
    const atTop = keys.findIndex((_, index) => (tops.current[keys[index + 1]] ?? Infinity) > y);
    const isAtEnd = y + layoutMeasurement.height >= contentSize.height - 1;
    setShown(Math.min(isAtEnd ? Math.max(atTop, tapped.current) : atTop, lastSection));
  }

  return (
    <View style={styles.indexes}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => follow(nativeEvent)}
        style={customScrollStyle}
      >
        {renderHeader && <View onLayout={measure(topKey)}>{renderHeader()}</View>}
        {sections.map(({section, drawn}) => (
          <View key={section.key} onLayout={measure(section.key)} style={[styles.group, customGroupStyle]}>
            {Boolean(section.title) && <Text style={styles.title}>{section.title}</Text>}
            {drawn}
          </View>
        ))}
        <View style={styles.footer}>{renderFooter?.()}</View>
      </ScrollView>
      <View style={styles.rail}>
        {keys.map((key, index) => (
          <Tappable
            key={key}
            aria-selected={index === shown}
            hitSlop={{left: 12, right: 8}}
            onPress={() => choose(key, index)}
            fade={0.6}
          >
            <Text allowFontScaling={false} style={[styles.key, index === shown && styles.shownKey]}>
              {key}
            </Text>
          </Tappable>
        ))}
      </View>
    </View>
  );
}

const Rows = ({items}: {items: {name: string}[]}) => (
  <SectionCard bodyStyle={{padding: 0}}>
    <Cell>
      {items.map(({name}, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one name.
        <Cell.Item key={index} title={name} />
      ))}
    </Cell>
  </SectionCard>
);

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    indexes: {flex: 1},
    group: {paddingHorizontal: paddings['padding-s'], paddingTop: paddings['padding-s']},
    title: {fontSize: 12, color: fonts.black3, marginBottom: margins['margin-xs']},
    footer: {paddingBottom: 44},
    rail: {position: 'absolute', top: '10%', right: 2, alignItems: 'center'},
    key: {fontSize: 12, lineHeight: 18, minWidth: 20, textAlign: 'center', color: fonts.black3},
    shownKey: {fontWeight: '600', color: colors.primary},
  });
