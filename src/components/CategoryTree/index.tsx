import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import {Loaded, Nothing} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';
import {useOpening} from '@/services/useOpening';
import {FirstLevel} from './FirstLevel';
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
  const opening = useOpening();
  const [choice, setChoice] = useState<{id: number; opening: number}>();
  // A link that names a category counts more than what was tapped before it came.
  const isNamed = startId !== undefined && choice?.opening !== opening;
  const wanted = isNamed ? Number(startId) : choice?.id;
  const chosen = branches.find(({id}) => Number(id) === wanted) ?? branches[0];
  const sections = chosen.children ?? [];
  return (
    <View style={styles.panes}>
      <FirstLevel branches={branches} chosenId={chosen.id} onChoose={id => setChoice({id, opening})} />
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

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    panes: {flex: 1, flexDirection: 'row'},
    right: {flex: 1, backgroundColor: colors.border},
    sections: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
