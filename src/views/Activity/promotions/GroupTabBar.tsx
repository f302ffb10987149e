import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

/** More tabs than these don't fit beside one another. */
const MOST_IN_VIEW = 4;

type Props = {titles: string[]; active: number; onSelect: (index: number) => void};

/** The sets or gifts that goods come with, to look through. */
export function GroupTabBar({titles, active, onSelect}: Props) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      scrollEnabled={titles.length > MOST_IN_VIEW}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.bar}
    >
      {titles.map((title, index) => {
        const selected = index === active;
        return (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position.
            key={index}
            accessibilityRole="tab"
            aria-selected={selected}
            onPress={() => onSelect(index)}
            style={styles.tab}
            fade={0.6}
          >
            <Text style={[styles.title, selected && styles.activeTitle]}>{title}</Text>
            <View style={[styles.line, selected && styles.activeLine]} />
          </Tappable>
        );
      })}
    </ScrollView>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    bar: {alignItems: 'flex-end', gap: margins['margin-m']},
    tab: {alignItems: 'center', gap: 4, paddingVertical: 4},
    title: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    activeTitle: {fontSize: 16, fontWeight: '500', color: fonts.black1},
    line: {width: 30, height: 4, borderRadius: 2},
    activeLine: {backgroundColor: colors.promotion},
  });
