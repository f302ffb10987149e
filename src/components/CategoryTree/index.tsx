import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import {FrameText} from '@/components/FrameText';
import {Loaded, Nothing} from '@/components/Loaded';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';
import {type CategoryBranch, Section} from './Section';
import {TreeSkeleton} from './TreeSkeleton';

export type {CategoryBranch};

type Props<Branch> = {
  /** The first-level categories, as `useLoaded` gives them. */
  of: LoadedAnswer<Branch[]>;
  /** The first-level category to show first; otherwise it is the first one. */
  startId?: Digits;
  /** Pictures with names whose sections open, too; or names alone under plain titles. */
  look?: 'pictures' | 'tags';
  /** Stands above the sections of the chosen category. */
  head?: (chosen: Branch) => ReactNode;
  onOpen: (category: CategoryBranch) => void;
};

/** Categories in two panes: the first level at the left, what the chosen one holds at the right. */
export function CategoryTree<Branch extends CategoryBranch>({of, ...panes}: Props<Branch>) {
  return (
    <Loaded of={of} placeholder={<TreeSkeleton />}>
      {branches => <Panes {...panes} branches={branches} />}
    </Loaded>
  );
}

function Panes<Branch extends CategoryBranch>({
  branches,
  startId,
  look = 'pictures',
  head,
  onOpen,
}: Omit<Props<Branch>, 'of'> & {branches: Branch[]}) {
  const styles = useStyles(createStyles);
  const [choice, setChoice] = useState<{id: number; startId?: Digits}>();
  // A link that names another category counts more than what was tapped before it came.
  const wanted = choice && choice.startId === startId ? choice.id : Number(startId);
  const chosen = branches.find(({id}) => Number(id) === wanted) ?? branches[0];
  const sections = chosen.children ?? [];
  return (
    <View style={styles.panes}>
      <ScrollView accessibilityRole="tablist" showsVerticalScrollIndicator={false} style={styles.left}>
        {branches.map(({id, name}) => {
          const isChosen = id === chosen.id;
          return (
            <Tappable
              key={id}
              accessibilityRole="tab"
              aria-selected={isChosen}
              onPress={() => setChoice({id, startId})}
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
      <ScrollView
        // Another category starts at its top.
        key={chosen.id}
        showsVerticalScrollIndicator={false}
        style={styles.right}
        contentContainerStyle={styles.sections}
      >
        {head?.(chosen)}
        {sections.map(section => (
          <Section key={section.id ?? section.name} section={section} look={look} onOpen={onOpen} />
        ))}
        {!head && !sections.length && <Nothing fills />}
      </ScrollView>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    panes: {flex: 1, flexDirection: 'row'},
    left: {flexGrow: 0, width: '23%', backgroundColor: colors.background},
    entry: {
      minHeight: 52,
      justifyContent: 'center',
      padding: paddings['padding-xxs'],
    },
    // The chosen entry runs into the pane beside it.
    chosenEntry: {backgroundColor: colors.border},
    bar: {position: 'absolute', left: 0, top: 18, bottom: 18, width: 3, backgroundColor: colors.primary},
    name: {fontSize: 13, lineHeight: 18, textAlign: 'center', color: fonts.black2},
    chosenName: {fontWeight: '600', color: colors.primary},
    right: {flex: 1, backgroundColor: colors.border},
    sections: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
