import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {TabBar} from '@/components/kit';
import {roomFor} from '@/components/kit/Tabs/paneRoom';
import {type Theme, useStyles} from '@/components/theme';

type Key = string | number;

type ItemProps = {
  title?: string;
  activeKey?: Key;
  /** Set by the tabs. */
  visible?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Props = {
  /** Told every tap, also on the active tab. */
  onChange?: (key: Key) => void;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  /** True hides the line under the active tab. */
  visibleLine?: boolean;
  children?: ReactNode;
};

const isPane = (child: ReactNode): child is ReactElement<ItemProps> => isValidElement(child);
const isTab = ({title, activeKey}: ItemProps) =>
  Boolean(title) && activeKey !== undefined && activeKey !== null;

/** Tabs of equal width over panes that keep their state. */
export function FlatTabs({onChange, tabStyle, activeTabStyle, visibleLine = false, children}: Props) {
  const styles = useStyles(createStyles);
  const panes = Children.toArray(children).filter(isPane);
  const tabs = panes.map(pane => pane.props).filter(isTab);
  const [chosen, setChosen] = useState<Key>();
  const active = chosen ?? tabs[0]?.activeKey;

  function choose(index: number) {
    const key = tabs[index].activeKey as Key;
    setChosen(key);
    onChange?.(key);
  }

  return (
    <View style={[styles.tabs, roomFor(panes.map(({props}) => props.children))]}>
      <TabBar
        titles={tabs.map(({title, activeKey}) => (
          <FrameText
            key={activeKey}
            numberOfLines={2}
            style={[styles.title, activeKey === active && styles.activeTitle]}
          >
            {title}
          </FrameText>
        ))}
        chosen={tabs.findIndex(({activeKey}) => activeKey === active)}
        onChoose={choose}
        tabBarItemStyle={[styles.tab, tabStyle]}
        activeTabItemStyle={activeTabStyle}
        indicatorStyle={[styles.line, visibleLine && styles.hidden]}
      />
      {panes.map(pane => cloneElement(pane, {visible: pane.props.activeKey === active}))}
    </View>
  );
}

function FlatTabsItem({visible = true, customStyle, children}: ItemProps) {
  const styles = useStyles(createStyles);
  const room = roomFor([children]);
  return (
    <View style={[room && [room, styles.pane], customStyle, !visible && styles.hidden]}>{children}</View>
  );
}

FlatTabs.Item = FlatTabsItem;

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    tabs: {backgroundColor: colors.background},
    tab: {flexBasis: 0, paddingHorizontal: paddings['padding-xxs']},
    title: {fontSize: 14, fontWeight: '500', textAlign: 'center', color: fonts.black2},
    activeTitle: {fontWeight: '600', color: fonts.black1},
    line: {width: 24, height: 2, backgroundColor: colors.primary},
    pane: {padding: paddings['padding-xs']},
    hidden: {display: 'none'},
  });
