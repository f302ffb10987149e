/*
 * Draws the offer titles as tabs and reports the position of the one tapped. It keeps no state:
 * the caller passes the active position and has to change it in onSelect for the choice to show.
 */
import {StyleSheet, Text} from 'react-native';
import {TabBar} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';

/**
 * active is a zero-based position in titles. The same number sets the larger title style and the
 * bar's chosen tab, so the two can't drift apart.
 */
type Props = {titles: string[]; active: number; onSelect: (index: number) => void};

/** The sets or gifts that goods come with, to look through. */
export function GroupTabBar({titles, active, onSelect}: Props) {
  const styles = useStyles(createStyles);
  return (
    <TabBar
      titles={titles.map((title, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position.
        <Text key={index} style={[styles.title, index === active && styles.activeTitle]}>
          {title}
        </Text>
      ))}
      chosen={active}
      onChoose={onSelect}
      tabBarStyle={styles.bar}
      tabBarItemStyle={styles.tab}
      indicatorStyle={styles.line}
    />
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    bar: {minHeight: 36},
    tab: {
      flexGrow: 0,
      justifyContent: 'flex-start',
      marginRight: margins['margin-m'],
      paddingHorizontal: 0,
      paddingTop: 4,
    },
    title: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    activeTitle: {fontSize: 16, fontWeight: '500', color: fonts.black1},
    line: {width: 30, height: 4, marginBottom: 4, borderRadius: 2, backgroundColor: colors.promotion},
  });
