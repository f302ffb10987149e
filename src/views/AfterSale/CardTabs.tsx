import type {Key, ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {ScrollTabs} from '@/components/ScrollTabs';
import {type Theme, useStyles} from '@/components/theme';
import {paddings} from '@/components/theme/spacing';

type Props<Item> = {
  items: Item[];
  /** Numbers the items from 1. */
  keyOf: (item: Item) => Key;
  /** The chosen item. */
  active?: Key;
  onChoose: (key: string) => void;
  /** The card by which an item is chosen. */
  card: (item: Item, isActive: boolean) => ReactNode;
  /** What stands below the cards for the chosen one. */
  children: (item: Item) => ReactNode;
};

/** What of the next card is seen, so that the buyer finds it. */
const NEXT = 48;

/** The page's room at both sides of a card. */
const EDGES = 2 * paddings['padding-xs'];

/** Cards side by side, and below them what belongs to the chosen one. A single card takes the whole width. */
export function CardTabs<Item>({items, keyOf, active, onChoose, card, children}: Props<Item>) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  if (!items.length) return null;
  return (
    <ScrollTabs<Item>
      page={1}
      underline={false}
      animated
      activeKey={active === undefined ? undefined : String(active)}
      onChange={onChoose}
      renderTabbarContent={({item}, isActive) => (
        <View
          style={[
            styles.tab,
            items.length > 1 ? [styles.card, {width: width - NEXT}] : {width: width - EDGES},
          ]}
        >
          {item !== undefined && card(item, isActive)}
        </View>
      )}
    >
      {items.map(item => (
        <ScrollTabs.TabPane key={keyOf(item)} tab={String(keyOf(item))} item={item}>
          <View style={styles.pane}>{children(item)}</View>
        </ScrollTabs.TabPane>
      ))}
    </ScrollTabs>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    // Cards side by side are equally high.
    tab: {flexGrow: 1},
    card: {paddingRight: paddings['padding-xs']},
    pane: {gap: margins['margin-xs'], paddingTop: paddings['padding-xs']},
  });
