/*
 * Asks for the first-level categories and draws them as a sideways row of round pictures with
 * names, led by an entry that stands for all shops. The choice isn't kept here: the parent hands
 * in the chosen id and hears of a tap through `onChange`, so the highlight moves only once the
 * parent renders with the new id.
 */
import {memo, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

/** Stands for the shops of every category. */
export const ALL_CATEGORIES = 0;

/**
 * The component is memoized, so it is spared the parent's redraws only while both props stay
 * identical. `FindShop` passes its state setter, which React keeps the same; a function written
 * inline there would undo this.
 */
type Props = {categoryId: number; onChange: (categoryId: number) => void};

/** The mall's first categories side by side, one of them chosen. */
export const FirstCategoryTabs = memo(function FirstCategoryTabs({categoryId, onChange}: Props) {
  const styles = useStyles(createStyles);
  const categories = useLoaded(() => PublicApi.getSearchMobileShopEnterpriseGetFirstCategory(), []);

  // A plain function that returns an element, not a component, so it must not call hooks. The key
  // serves the mapped rows.
  const tab = (id: number, name: string, picture: ReactNode) => {
    const isChosen = id === categoryId;
    return (
      <Tappable
        key={id}
        accessibilityRole="tab"
        aria-selected={isChosen}
        onPress={() => onChange(id)}
        style={styles.tab}
      >
        <View style={[styles.ring, isChosen && styles.chosenRing]}>{picture}</View>
        <FrameText
          numberOfLines={1}
          ellipsizeMode="clip"
          style={[styles.name, isChosen && styles.chosenName]}
        >
          {name}
        </FrameText>
      </Tappable>
    );
  };
  // The entry for all shops is drawn together with the loaded rows, so it doesn't stand alone
  // while they are on their way.
  return (
    <Loaded of={categories} isSection empty={null} placeholder={null}>
      {rows => (
        <ScrollView
          horizontal
          accessibilityRole="tablist"
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.tabs}
        >
          {tab(
            ALL_CATEGORIES,
            formatMessage({id: 'findShop.all.all'}),
            <Icons name="appstore-o" size={24} color={science.colors.primary} />,
          )}
          {rows.map(({id, name, imageUrl}) =>
            tab(id, name, <PreviewImage source={imageUrl} width={46} height={46} borderRadius={23} />),
          )}
        </ScrollView>
      )}
    </Loaded>
  );
});

/**
 * The ring is 48 wide with a border of 1 on each side, which leaves 46 for the picture: hence its
 * size of 46 and radius of 23. `flexGrow: 0` keeps the scroll view from taking spare height.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {flexGrow: 0},
    tabs: {gap: margins['margin-m'], padding: paddings['padding-s']},
    tab: {width: 64, alignItems: 'center', gap: 6},
    ring: {
      width: 48,
      height: 48,
      borderWidth: 1,
      borderRadius: 24,
      borderColor: colors.line,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    chosenRing: {borderColor: colors.primary},
    name: {fontSize: 12, lineHeight: 16, color: fonts.black2},
    chosenName: {fontWeight: '600', color: colors.primary},
  });
