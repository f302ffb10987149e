/*
 * Draws the left pane as a scrolling list of tabs and keeps the chosen one near the middle. The
 * list and its entries report their measures as they are laid out, and these are kept in refs, so
 * measuring causes no new render. Each layout of the list or of the chosen entry, and each change
 * of the choice, then tries to scroll. The choice itself belongs to the parent, which gets the
 * tapped id through onChoose.
 */
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {CategoryBranch} from './Section';

/**
 * Serves both as the minimum height of an entry and as the height assumed when centring one.
 */
const LEAST_HEIGHT = 52;

type Props = {branches: CategoryBranch[]; chosenId: number; onChoose: (id: number) => void};

/** The first-level categories. The chosen one stands in the middle, as far as the list goes: a link may name the last. */
export function FirstLevel({branches, chosenId, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  const height = useRef(0);
  const tops = useRef<Record<number, number>>({});

  function showChosen(animated: boolean) {
    // A top of 0 is valid, as the first entry has it, hence the comparison with undefined. A
    // height of 0 means that the list has not been measured yet.
    const top = tops.current[chosenId];
    if (top === undefined || !height.current) return;
    // With a top of 520 and a list 400 high this scrolls to 520 + 26 - 200 = 346. For a top of 52
    // the sum is -122, and Math.max keeps it at 0.
    scroller.current?.scrollTo({y: Math.max(0, top + LEAST_HEIGHT / 2 - height.current / 2), animated});
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice moves the list.
  useEffect(() => showChosen(true), [chosenId]);

  return (
    <ScrollView
      ref={scroller}
      accessibilityRole="tablist"
      showsVerticalScrollIndicator={false}
      onLayout={({nativeEvent}) => {
        height.current = nativeEvent.layout.height;
        // The list and the chosen entry may be measured in either order. Both try to scroll, and
        // the one that comes last finds both measures there.
        showChosen(false);
      }}
      style={styles.list}
    >
      {branches.map(({id, name}) => {
        const isChosen = id === chosenId;
        return (
          <Tappable
            key={id}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onLayout={({nativeEvent}) => {
              tops.current[id] = nativeEvent.layout.y;
              if (isChosen) showChosen(false);
            }}
            onPress={() => onChoose(id)}
            style={[styles.entry, isChosen && styles.chosenEntry]}
          >
            {isChosen && <View style={styles.bar} />}
            <FrameText numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
              {name}
            </FrameText>
          </Tappable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The bar is placed absolutely, so it doesn't push the name aside. In an entry of the least height
 * it is 52 - 18 - 18 = 16 high.
 */
const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    list: {flexGrow: 0, width: '23%', backgroundColor: colors.background},
    entry: {
      minHeight: LEAST_HEIGHT,
      justifyContent: 'center',
      padding: paddings['padding-xxs'],
    },
    // The chosen entry runs into the pane beside it.
    chosenEntry: {backgroundColor: colors.border},
    bar: {position: 'absolute', left: 0, top: 18, bottom: 18, width: 3, backgroundColor: colors.primary},
    name: {fontSize: 13, lineHeight: 18, textAlign: 'center', color: fonts.black2},
    chosenName: {fontWeight: '600', color: colors.primary},
  });
