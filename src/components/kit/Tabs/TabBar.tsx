/*
 * Draws a scrollable row of tab titles with an underline that slides to the chosen one. The parent
 * holds the choice: a press only calls onChoose, and the bar moves once a new chosen position
 * comes back in. Each tab reports its place through onLayout, and those measurements drive both
 * the underline and the scroll that centres the chosen tab. Until the chosen tab has been measured
 * there is no underline and no scrolling.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {onNativeDriver} from '@/components/nativeDriver';
import {Tappable} from '@/components/Tappable';
import {Text} from '../Text';
import {theme} from '../theme';

export type TabBarLook = {
  tabBarStyle?: StyleProp<ViewStyle>;
  tabBarItemStyle?: StyleProp<ViewStyle>;
  activeTabItemStyle?: StyleProp<ViewStyle>;
  /** The underline below the chosen tab. */
  indicatorStyle?: StyleProp<ViewStyle>;
  tabBarProps?: {
    labelStyle?: StyleProp<TextStyle>;
    activeColor?: string;
    /**
     * Comes after activeColor in the chosen label's style, so a colour in here overrides it.
     */
    activeLabelStyle?: StyleProp<TextStyle>;
  };
  /** Text style of every label. */
  styles?: StyleProp<TextStyle>;
  /** How many times narrower than its tab the underline is. */
  tabUnderLineProporty?: number;
};

type TabBarProps = TabBarLook & {
  titles: ReactNode[];
  chosen: number;
  onChoose: (index: number) => void;
  /** Whether the bar glides when it brings the chosen tab to its middle. */
  animated?: boolean;
};

/**
 * A tab's left edge and width inside the scrolled content, not relative to the visible part of the
 * bar.
 */
type Slot = {x: number; width: number};

/** The titles share the bar's width; when they need more, the bar scrolls. The underline slides below the chosen one. */
export function TabBar({titles, chosen, onChoose, animated = true, ...look}: TabBarProps) {
  const {labelStyle, activeColor = theme.colors.primary, activeLabelStyle} = look.tabBarProps ?? {};
  const [slots, setSlots] = useState<Record<number, Slot>>({});
  // Undefined until the chosen tab's first layout event, and also when chosen matches no title.
  const slot = slots[chosen];
  const measure = (position: number) => (event: LayoutChangeEvent) => {
    const {x, width} = event.nativeEvent.layout;
    // Built from the latest state, because several tabs can report in one batch; spreading the
    // rendered slots instead would keep only the last report.
    setSlots(known => ({...known, [position]: {x, width}}));
  };
  const scroller = useRef<ScrollView>(null);
  const [barWidth, setBarWidth] = useState(0);
  // Needs both measurements, which arrive in separate layout events, so it runs again when either
  // changes.
  useEffect(() => {
    if (!slot || !barWidth) return;
    // Puts the tab's middle on the bar's middle: x 300, width 80 and a bar of 360 give 300 + 40 -
    // 180 = 160. A tab near the start would give a negative offset, which becomes 0.
    scroller.current?.scrollTo({x: Math.max(0, slot.x + slot.width / 2 - barWidth / 2), animated});
  }, [slot, barWidth, animated]);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityRole="tablist"
      onLayout={({nativeEvent}) => setBarWidth(nativeEvent.layout.width)}
      style={[styles.bar, look.tabBarStyle]}
      contentContainerStyle={styles.titles}
    >
      {titles.map((title, position) => {
        const isChosen = position === chosen;
        return (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position.
            key={position}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onLayout={measure(position)}
            onPress={() => onChoose(position)}
            style={[styles.title, look.tabBarItemStyle, isChosen && look.activeTabItemStyle]}
            fade={0.6}
          >
            {isText(title) ? (
              <Text
                numberOfLines={1}
                style={[
                  styles.label,
                  look.styles,
                  labelStyle,
                  isChosen && [{color: activeColor}, activeLabelStyle],
                ]}
              >
                {title}
              </Text>
            ) : (
              title
            )}
          </Tappable>
        );
      })}
      {slot && <Underline {...slot} share={look.tabUnderLineProporty} style={look.indicatorStyle} />}
    </ScrollView>
  );
}

/**
 * Strings and numbers need a text element around them and get the label styles; other titles are
 * drawn as given and must style themselves.
 */
const isText = (title: ReactNode) => typeof title === 'string' || typeof title === 'number';

type UnderlineProps = Slot & {share?: number; style?: StyleProp<ViewStyle>};

function Underline({x, width, share = 4, style}: UnderlineProps) {
  // Starts at the first measured x, so the underline appears in place and slides only on later
  // changes.
  const left = useRef(new Animated.Value(x)).current;
  useEffect(() => {
    const slide = Animated.timing(left, {toValue: x, duration: 200, useNativeDriver: onNativeDriver});
    slide.start();
    // Stops a slide still under way when x changes again, so the next one sets off from where the
    // underline stands. Only the position is animated; a new width applies at once. With width 80
    // and share 4 the underline is 20 wide, centred below the tab.
    return () => slide.stop();
  }, [left, x]);
  return (
    <Animated.View style={[styles.slot, {width, transform: [{translateX: left}]}]}>
      <View style={[styles.underline, {width: width / share}, style]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    minHeight: theme.size.tabsMiddleHeight,
    backgroundColor: theme.colors.fillBg,
  },
  titles: {minWidth: '100%'},
  title: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.size.paddingMiddle,
  },
  label: {fontSize: theme.size.h5, color: theme.colors.labelText},
  slot: {position: 'absolute', left: 0, bottom: 0, alignItems: 'center', pointerEvents: 'none'},
  underline: {height: theme.tabs.underLineHeight, borderRadius: 1, backgroundColor: theme.colors.primary},
});
