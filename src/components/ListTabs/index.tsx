import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {Tabs} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {joinTexts} from '@/services/text';

type Tab = {
  key: string;
  title: string;
  /** How many rows the list has in all, shown behind the title. */
  count?: number;
  /**
   * A `PagedList`. One that asks by itself does so when its tab first opens; one that shows a `list` of the page has
   * its rows, and its count, at once.
   */
  list: ReactElement;
};

type Props = {
  tabs: Tab[];
  /** The place of the tab that is open at first. */
  first?: number;
  /** Of the line under the open tab, in place of the brand's green. */
  color?: string;
};

/** Lists side by side, of which one shows. Each keeps its rows and its place while another does. */
export function ListTabs({tabs, first = 0, color}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tabs
      defaultIndex={tabs[first] ? first : 0}
      tabBarStyle={styles.bar}
      tabBarProps={{
        labelStyle: styles.label,
        activeColor: styles.active.color,
        activeLabelStyle: styles.active,
      }}
      indicatorStyle={color && {backgroundColor: color}}
    >
      {tabs.map(({key, title, count, list}) => (
        <Tabs.TabItem
          key={key}
          activeKey={key}
          title={count === undefined ? title : joinTexts(title, `(${count})`)}
        >
          {list}
        </Tabs.TabItem>
      ))}
    </Tabs>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    bar: {minHeight: 44, backgroundColor: colors.background},
    label: {fontSize: 14, color: fonts.black2},
    active: {fontWeight: '600', color: fonts.black1},
  });
