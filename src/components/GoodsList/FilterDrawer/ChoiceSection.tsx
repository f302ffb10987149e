import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Brand, Category} from '@/api/types/commodity';
import {FilterGroup} from '@/components/FilterModal/FilterGroup';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';
import {type FilterItem, type FilterType, toggleFilter} from '../filters';
import {FullList} from './FullList';

/** So many stand in the section; the others are in the full list. */
const FIRST = 6;

export type ChoiceRow = Category | Brand;

type Props = {
  name: 'category' | 'brand';
  /** What its chips are in the list of filters. */
  type: FilterType;
  isMultiple: boolean;
  rows: LoadedAnswer<ChoiceRow[]>;
  filters: FilterItem[];
  onChange: (filters: FilterItem[]) => void;
};

/** Categories or brands: the first few, and a way to all of them. */
export function ChoiceSection({name, type, isMultiple, rows, filters, onChange}: Props) {
  const styles = useStyles(createStyles);
  const [showsAll, setShowsAll] = useState(false);
  const text = (id: 'title' | 'moreText') =>
    formatMessage({id: `components.filterDrawerContent.${name}.${id}`});

  const chips = (shown: ChoiceRow[], chosen: FilterItem[], change: Props['onChange']) => (
    <FilterGroup
      dataSource={shown.map(row => ({name: row.name, value: row.id}))}
      value={chosen.filter(chip => chip.type === type).map(({key}) => Number(key))}
      onClick={key => {
        const title = shown.find(({id}) => id === key)?.name ?? '';
        change(toggleFilter(chosen, {type, key, title}, isMultiple));
      }}
    />
  );
  const names = (loaded: ChoiceRow[]) =>
    filters
      .filter(chip => chip.type === type)
      .map(({key, title}) => title || nameOf(loaded, Number(key)))
      .filter(Boolean)
      .join(formatMessage({id: 'common.listComma'}));

  return (
    <View>
      <Loaded
        of={rows}
        isSection
        empty={null}
        placeholder={<SkeletonBlock height={96} style={styles.waiting} />}
      >
        {loaded => (
          <>
            <View style={styles.head}>
              <Text accessibilityRole="header" style={styles.title}>
                {text('title')}
              </Text>
              {loaded.length > FIRST && (
                <Tappable hitSlop={12} onPress={() => setShowsAll(true)} style={styles.more}>
                  <Text style={styles.moreText}>{text('moreText')}</Text>
                  <Icons name="right" size={12} color={science.fonts.black3} />
                </Tappable>
              )}
            </View>
            {names(loaded) !== '' && <Text style={styles.chosen}>{names(loaded)}</Text>}
            {chips(loaded.slice(0, FIRST), filters, onChange)}
            <FullList
              name={name}
              visible={showsAll}
              onClose={() => setShowsAll(false)}
              {...{filters, onChange}}
            >
              {(chosen, change) => chips(loaded, chosen, change)}
            </FullList>
          </>
        )}
      </Loaded>
    </View>
  );
}

/** A page may be opened for a category that stands deep in the tree. */
function nameOf(rows: Category[], id: number): string | undefined {
  for (const {id: own, name, children} of rows) {
    const found = own === id ? name : nameOf(children ?? [], id);
    if (found) return found;
  }
  return undefined;
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    waiting: {marginTop: margins['margin-m'], borderRadius: 4},
    head: {flexDirection: 'row', alignItems: 'center', marginTop: margins['margin-m'], marginHorizontal: 4},
    title: {flex: 1, fontSize: 14, fontWeight: '500', color: fonts.black1},
    more: {flexDirection: 'row', alignItems: 'center', gap: 2},
    moreText: {fontSize: 12, color: fonts.black3},
    chosen: {marginTop: 4, marginHorizontal: 4, fontSize: 12, lineHeight: 18, color: colors.primary},
  });
