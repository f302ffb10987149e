import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Tab = {title?: string; explain?: string};

type Props<Item extends Tab> = {
  tabs: Item[];
  isActive: (tab: Item, position: number) => boolean;
  onChoose: (tab: Item, position: number) => void;
};

/** Tabs of equal width above a block of a home page: each a title with a line of explanation. */
export function TitleTabs<Item extends Tab>({tabs, isActive, onChoose}: Props<Item>) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map((tab, position) => {
        const selected = isActive(tab, position);
        return (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position.
            key={position}
            accessibilityRole="tab"
            aria-selected={selected}
            onPress={() => onChoose(tab, position)}
            style={styles.tab}
            fade={0.6}
          >
            {position > 0 && <View style={styles.divider} />}
            <FrameText numberOfLines={1} style={[styles.title, selected && styles.active]}>
              {tab.title}
            </FrameText>
            {Boolean(tab.explain) && (
              <FrameText numberOfLines={1} style={[styles.explain, selected && styles.active]}>
                {tab.explain}
              </FrameText>
            )}
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    bar: {flexDirection: 'row', minHeight: 50},
    tab: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
    divider: {
      position: 'absolute',
      left: 0,
      top: 17,
      width: StyleSheet.hairlineWidth,
      height: 16,
      backgroundColor: '#C8CACD',
    },
    title: {fontSize: 15, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    explain: {fontSize: 11, lineHeight: 16, color: fonts.black2},
    active: {color: colors.primary},
  });
