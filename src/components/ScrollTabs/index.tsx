import {Children, isValidElement, type ReactElement, type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {TabBar} from '@/components/kit';
import {roomFor} from '@/components/kit/Tabs/paneRoom';
import {science, type Theme, useStyles} from '@/components/theme';

export type TabPaneProps<Item = unknown> = {
  /** The title. */
  tab: string;
  /** What the tab stands for. It comes back in the tab's record, for titles of the page's own. */
  item?: Item;
  children?: ReactNode;
};

export type TabRecord<Item = unknown> = TabPaneProps<Item> & {
  key: string;
  node: ReactElement<TabPaneProps<Item>>;
};

/** One tab, known by its `key`: its title stands in the bar, its children show while it is active. */
const TabPane = <Item,>({children}: TabPaneProps<Item>) => children;

type Props<Item> = {
  /** The key of the tab to show, whenever it changes. */
  activeKey?: string;
  /** A tab that was not active has been tapped. */
  onChange?: (key: string) => void;
  /** So many tabs share the bar's width; when there are more, it scrolls. */
  page?: number;
  /** A bar of the page's own, which switches tabs by `activeKey`. */
  renderTabbar?: (tabs: TabRecord<Item>[]) => ReactNode;
  renderTabbarContent?: (tab: TabRecord<Item>, isActive: boolean) => ReactNode;
  tabBarUnderlineStyle?: StyleProp<ViewStyle>;
  underline?: boolean;
  /** The bar glides when it brings a tab into view. */
  animated?: boolean;
  children?: ReactNode;
};

function recordsOf<Item>(children: ReactNode): TabRecord<Item>[] {
  const tabs: TabRecord<Item>[] = [];
  Children.forEach(children, child => {
    if (isValidElement<TabPaneProps<Item>>(child))
      tabs.push({...child.props, key: String(child.key), node: child});
  });
  return tabs;
}

/**
 * A bar of titles over the active tab's pane. A pane is built when first shown, and stays as it was left.
 * `<ScrollTabs<Batch> renderTabbarContent={({item}) => …}>` says what the panes' `item` is.
 */
export function ScrollTabs<Item = unknown>(props: Props<Item>) {
  const styles = useStyles(createStyles);
  const {
    activeKey,
    onChange,
    page = 5,
    renderTabbar,
    renderTabbarContent,
    underline = true,
    animated = false,
  } = props;
  const tabs = recordsOf<Item>(props.children);
  const [active, setActive] = useState(activeKey ?? tabs[0]?.key);
  const [followed, setFollowed] = useState(activeKey);
  if (activeKey !== followed) {
    setFollowed(activeKey);
    if (activeKey !== undefined) setActive(activeKey);
  }
  const [built, setBuilt] = useState<ReadonlySet<string>>(new Set());
  if (active !== undefined && !built.has(active)) setBuilt(new Set([...built, active]));

  const window = useWindowDimensions();
  const [barWidth, setBarWidth] = useState(window.width);

  function choose(index: number) {
    const {key} = tabs[index];
    if (key === active) return;
    onChange?.(key);
    setActive(key);
  }

  return (
    <View
      style={[
        styles.tabs,
        renderTabbarContent && styles.groundless,
        roomFor(tabs.map(({children}) => children)),
      ]}
    >
      {renderTabbar?.(tabs) || (
        <View onLayout={({nativeEvent}) => setBarWidth(old => nativeEvent.layout.width || old)}>
          <TabBar
            titles={tabs.map(tab => renderTabbarContent?.(tab, tab.key === active) || tab.tab)}
            chosen={tabs.findIndex(({key}) => key === active)}
            onChoose={choose}
            animated={animated}
            tabBarStyle={[styles.bar, renderTabbarContent && styles.groundless]}
            tabBarItemStyle={[
              renderTabbarContent && styles.ownTitle,
              tabs.length <= page && {minWidth: barWidth / tabs.length},
            ]}
            tabBarProps={{labelStyle: styles.label, activeColor: science.fonts.black1}}
            tabUnderLineProporty={1}
            indicatorStyle={[styles.underline, props.tabBarUnderlineStyle, !underline && styles.hidden]}
          />
        </View>
      )}
      {tabs.map(
        ({key, node}) =>
          built.has(key) && (
            <View key={key} style={key === active ? styles.pane : styles.hidden}>
              {node}
            </View>
          ),
      )}
    </View>
  );
}

ScrollTabs.TabPane = TabPane;

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    tabs: {backgroundColor: colors.border},
    bar: {minHeight: 44},
    ownTitle: {paddingHorizontal: 0},
    // Titles of the page's own, such as cards, stand on its ground.
    groundless: {backgroundColor: 'transparent'},
    label: {fontSize: 12, color: fonts.black2},
    underline: {backgroundColor: colors.primary},
    pane: {flexGrow: 1, flexShrink: 1},
    hidden: {display: 'none'},
  });
