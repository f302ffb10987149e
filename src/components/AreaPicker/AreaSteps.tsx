/*
 * Draws the level-by-level choice that `useAreaSteps` keeps: a trail of tabs above the areas of
 * the level in view. A tab calls `show` to change the level, and a row calls `choose`, which marks
 * the area, asks for what lies within it, and then either moves down a level or reports the
 * finished area. The areas come as a plain list or in lettered sections, with the same rows in
 * both.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {Area} from '@/api/types/area';
import {Indexes} from '@/components/Indexes';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadingIcon} from '@/components/LoadingIcon';
import {LoadMore} from '@/components/LoadMore';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {byLetter} from '@/services/byLetter';
import type {AreaLevel} from '@/services/deliveryTo';
import {formatMessage} from '@/services/text';
import type {AreaLevels} from './levels';
import {useAreaSteps} from './useAreaSteps';

export type AreaStepsProps = {
  levels: AreaLevels;
  /** The area that the owner has, from the province down. */
  value?: AreaLevel[];
  /** The chosen area, when it is complete: nothing lies within it, or no further level is asked for. */
  onChoose: (area: AreaLevel[]) => void;
  /** Sorts the areas by their initials, with a rail of them. */
  letters?: boolean;
};

const NO_AREA: AreaLevel[] = [];

/** An area level by level: the chosen names lead back up, the areas of one level fill the rest of the place. */
export function AreaSteps({levels, value = NO_AREA, onChoose, letters = false}: AreaStepsProps) {
  const styles = useStyles(createStyles);
  // The hook holds the choice, and `value` replaces it only when the owner's codes change to
  // something other than what is chosen here. Half-made choices therefore show in the trail
  // without the owner knowing of them.
  const {chosen, level, areas, isWaiting, show, choose} = useAreaSteps(levels, value, onChoose);
  const names = chosen.map(({name}) => name);
  // The prompt stands for the next level to choose. With two of four levels chosen there are three
  // tabs, and the third, at position 2, shows the areas within the second. With all four chosen
  // there is no prompt.
  if (names.length < levels.length) names.push(formatMessage({id: 'common.qingxz'}));

  // Without `letter` the row has no letter column. An empty one keeps the column's width, so names
  // stay aligned: a section "H" of three areas passes "H", "" and "".
  const row = (area: Area, letter?: string) => {
    // A pressed area counts as chosen before the level below it has answered, so its row shows the
    // loading icon first and the check afterwards.
    const isChosen = area.code === chosen[level]?.code;
    return (
      <Tappable
        key={area.code}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => choose(area)}
        style={styles.row}
      >
        {letter !== undefined && <Text style={styles.letter}>{letter}</Text>}
        <Text style={styles.name}>{area.name}</Text>
        {isChosen &&
          (isWaiting ? <LoadingIcon /> : <Icons name="check" size={18} color={science.colors.primary} />)}
      </Tappable>
    );
  };

  // Both lists have the level as their key, so a change of level builds a new list that starts at
  // its top instead of keeping the scroll position.
  return (
    <View style={styles.steps}>
      <View accessibilityRole="tablist" style={styles.trail}>
        {names.map((name, position) => (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: a level is known by its position.
            key={position}
            accessibilityRole="tab"
            aria-selected={position === level}
            onPress={() => show(position)}
            style={styles.step}
          >
            <Text numberOfLines={1} style={[styles.stepName, position === level && styles.shownStep]}>
              {name}
            </Text>
          </Tappable>
        ))}
      </View>
      <Loaded of={areas} isSection placeholder={<LoadMore loading />}>
        {rows =>
          letters ? (
            <Indexes
              key={level}
              list={byLetter(rows, ({firstName}) => firstName)}
              customGroupStyle={styles.group}
              customRenderContent={({key, items}) => items.map((area, first) => row(area, first ? '' : key))}
            />
          ) : (
            <ScrollView
              key={level}
              nestedScrollEnabled
              keyboardShouldPersistTaps="handled"
              style={styles.list}
            >
              {rows.map(area => row(area))}
            </ScrollView>
          )
        }
      </Loaded>
    </View>
  );
}

/**
 * `steps` and `list` fill the height they are given, so the surroundings must limit it for the
 * list to scroll. `AreaPicker` does so with at most 360.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    steps: {flex: 1},
    trail: {
      flexDirection: 'row',
      gap: margins['margin-m'],
      paddingHorizontal: paddings['padding-m'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    step: {flexShrink: 1, minHeight: 44, justifyContent: 'center'},
    stepName: {fontSize: 14, color: fonts.black1},
    shownStep: {color: colors.primary},
    // The rail of letters stands at the right.
    group: {paddingTop: 0, paddingLeft: paddings['padding-m'], paddingRight: paddings['padding-xl']},
    list: {flex: 1, paddingHorizontal: paddings['padding-m']},
    row: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
    letter: {width: 30, fontSize: 14, fontWeight: '500', color: fonts.black3},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
  });
