import {
  createContext,
  memo,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {NearScreenProvider, useNearScreen} from '@/components/NearScreen';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {activeSection, offsetsOf, TAB_BAR_HEIGHT} from './offsets';

type AnchorCalls = {
  call: (title: string) => void;
  ready: (title: string, height: number) => void;
};

const AnchorContext = createContext<AnchorCalls | undefined>(undefined);

/** So far the page has to scroll until the tab bar is opaque. */
const FADED_IN = 320;

/** Titled sections one below the other, and the tabs that lead to them. The tabs come into view with the scrolling. */
export function Anchor({children}: {children: ReactNode}) {
  const styles = useStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  const [titles, setTitles] = useState<string[]>([]);
  const heights = useRef(new Map<string, number>());
  const [active, setActive] = useState(0);
  const scrolled = useRef(new Animated.Value(0)).current;
  const {waiting, look} = useNearScreen();

  const calls = useMemo<AnchorCalls>(
    () => ({
      call: title => setTitles(old => (old.includes(title) ? old : [...old, title])),
      ready: (title, height) => {
        heights.current.set(title, Math.ceil(height));
        // What has grown or shrunk may have brought others near.
        look();
      },
    }),
    [look],
  );

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {y} = nativeEvent.contentOffset;
    scrolled.setValue(y);
    setActive(old => activeSection(offsetsOf(titles, heights.current), y) ?? old);
    look();
  }

  const open = useCallback(
    (index: number) => {
      const offset = offsetsOf(titles, heights.current)[index];
      if (offset !== undefined) {
        scroller.current?.scrollTo({y: Math.max(0, offset - TAB_BAR_HEIGHT), animated: true});
      }
    },
    [titles],
  );

  const opacity = scrolled.interpolate({
    inputRange: [0, FADED_IN],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.anchor}>
      <Animated.ScrollView
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      >
        <AnchorContext.Provider value={calls}>
          <NearScreenProvider value={waiting}>{children}</NearScreenProvider>
        </AnchorContext.Provider>
      </Animated.ScrollView>
      <Animated.View accessibilityRole="tablist" style={[styles.tabs, {opacity}]}>
        <AnchorTabs titles={titles} active={active} onOpen={open} />
      </Animated.View>
    </View>
  );
}

type TabsProps = {titles: string[]; active: number; onOpen: (index: number) => void};

/** They stay as they are while the sections below fill. */
const AnchorTabs = memo(function AnchorTabs({titles, active, onOpen}: TabsProps) {
  const styles = useStyles(createStyles);
  return titles.map((title, index) => (
    <Tappable
      key={title}
      accessibilityRole="tab"
      aria-selected={index === active}
      onPress={() => onOpen(index)}
      style={styles.tab}
    >
      <FrameText numberOfLines={1} style={[styles.title, index === active && styles.activeTitle]}>
        {title}
      </FrameText>
      <View style={[styles.line, index === active && styles.activeLine]} />
    </Tappable>
  ));
});

/** One section; its title is its tab. */
function AnchorItem({title, children}: {title: string; children: ReactNode}) {
  const anchor = useContext(AnchorContext);
  useEffect(() => anchor?.call(title), [anchor, title]);
  return (
    <View onLayout={({nativeEvent}) => anchor?.ready(title, nativeEvent.layout.height)}>{children}</View>
  );
}

Anchor.Item = AnchorItem;

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    anchor: {flex: 1, backgroundColor: colors.border},
    tabs: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      backgroundColor: colors.background,
    },
    tab: {flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'flex-end'},
    title: {fontSize: 14, marginBottom: 8, color: fonts.black2},
    activeTitle: {fontWeight: '600', color: fonts.black1},
    line: {width: 24, height: 2, marginBottom: 2, backgroundColor: colors.background},
    activeLine: {backgroundColor: colors.primary},
  });
