import {Children, createContext, isValidElement, type ReactElement, type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {roomFor} from './paneRoom';
import {TabBar, type TabBarLook} from './TabBar';

export type TabItemProps = {
  /** The tab's own key. */
  activeKey: string;
  title: ReactNode;
  children?: ReactNode;
};

/** One tab: its title stands in the bar, its children show while it is chosen. */
const TabItem = ({children}: TabItemProps) => children;

export type TabsProps = TabBarLook & {
  /** The chosen tab, held by the page. */
  index?: number;
  /** The tab chosen at first, when the page holds none. */
  defaultIndex?: number;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Whether the content around the caller is that of the chosen tab. */
export const PaneIsOpen = createContext(true);

/** A tab bar over the chosen tab's content. A content is built when first shown, and stays as it was left. */
export function Tabs({index, defaultIndex = 0, onChange, style, children, ...look}: TabsProps) {
  const [ownIndex, setOwnIndex] = useState(defaultIndex);
  const items = Children.toArray(children).filter(isTabItem);
  const chosen = index ?? ownIndex;
  const chosenKey = items[chosen]?.props.activeKey;
  const [built, setBuilt] = useState<ReadonlySet<string>>(new Set());
  if (chosenKey !== undefined && !built.has(chosenKey)) setBuilt(new Set([...built, chosenKey]));

  const choose = (next: number) => {
    if (next === chosen) return;
    setOwnIndex(next);
    onChange?.(next);
  };
  return (
    <View style={[roomFor(items.map(({props}) => props.children)), style]}>
      <TabBar titles={items.map(({props}) => props.title)} chosen={chosen} onChoose={choose} {...look} />
      {items.map(({props: {activeKey, children: content}}, position) =>
        built.has(activeKey) || position === chosen ? (
          <View key={activeKey} style={position === chosen ? styles.pane : styles.hidden}>
            <PaneIsOpen value={position === chosen}>{content}</PaneIsOpen>
          </View>
        ) : null,
      )}
    </View>
  );
}
Tabs.TabItem = TabItem;

const isTabItem = (child: ReactNode): child is ReactElement<TabItemProps> =>
  isValidElement(child) && child.type === TabItem;

const styles = StyleSheet.create({
  pane: {flexGrow: 1, flexShrink: 1},
  hidden: {display: 'none'},
});
