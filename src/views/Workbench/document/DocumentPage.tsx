import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Header} from '@/components/Header';
import {Tabs, Tag} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';
import type {DocumentState} from './states';

type Tab = {
  title: TextId;
  /** Cards, one below the other. */
  content: ReactNode;
  /** A paged list, which scrolls by itself. */
  isList?: boolean;
};

/** A document as its page shows it. */
export type DocumentView = {
  /** What it is about, on one line. */
  headLine: string | undefined;
  /** Between buyer and supplier, and the buyer's own. A `text` takes the place of the state's own name. */
  states: [outer: ShownState, inner: ShownState];
  tabs: (Tab | false)[];
  /** Stays below the tabs: what can be done next, as a `BottomBar`. */
  foot?: ReactNode;
};

type ShownState = Pick<DocumentState, 'tag'> & ({name: TextId} | {text: string});

type Props<Doc> = {
  title: string;
  /** What `useLoaded` gives. */
  of: LoadedAnswer<Doc>;
  /** Runs after the header's way back, as a rule the opener's `refresh`. */
  onBack?: () => void;
  children: (document: NonNullable<Doc>) => DocumentView;
};

const STATES = ['workbench.waibuzhuangtai', 'workbench.neibuzhuangtai'] as const;

/** One document of the workbench: what it is about, where it stands, all that is in it, and the next step. */
export function DocumentPage<Doc>({title, of: document, onBack, children: view}: Props<Doc>) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar title={title} backgroundColor={science.colors.primary} onBack={onBack} />
      <Loaded of={document}>{loaded => <Shown {...view(loaded)} />}</Loaded>
    </View>
  );
}

function Shown({headLine, states, tabs, foot}: DocumentView) {
  const styles = useStyles(createStyles);
  return (
    <>
      <DocumentHead headLine={headLine} states={states} />
      <Tabs
        tabBarProps={{labelStyle: styles.label, activeColor: science.fonts.black1}}
        indicatorStyle={styles.indicator}
        style={styles.tabs}
      >
        {tabs
          .filter(tab => tab !== false)
          .map(({title, content, isList}) => (
            <Tabs.TabItem key={title} activeKey={title} title={formatMessage({id: title})}>
              {isList ? (
                content
              ) : (
                <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
                  {content}
                </ScrollView>
              )}
            </Tabs.TabItem>
          ))}
      </Tabs>
      {foot}
    </>
  );
}

/** What a document is about, and its two states. */
export function DocumentHead({headLine, states}: Pick<DocumentView, 'headLine' | 'states'>) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.head}>
      {Boolean(headLine) && (
        <Text accessibilityRole="header" numberOfLines={1} style={styles.headLine}>
          {headLine}
        </Text>
      )}
      <View style={styles.states}>
        {states.map((state, position) => (
          <View key={STATES[position]} style={styles.state}>
            <Text style={styles.stateLabel}>{`${formatMessage({id: STATES[position]})}:`}</Text>
            <Tag type={state.tag === 'gray' ? undefined : state.tag} style={styles.tag}>
              {'text' in state ? state.text : formatMessage({id: state.name})}
            </Tag>
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    head: {gap: margins['margin-s'], padding: paddings['padding-m'], backgroundColor: colors.card},
    headLine: {fontSize: 16, fontWeight: 'bold', color: fonts.black1},
    states: {flexDirection: 'row', gap: margins['margin-xs']},
    state: {
      flex: 1,
      alignItems: 'flex-start',
      gap: margins['margin-xxs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    stateLabel: {fontSize: 12, color: fonts.black3},
    tag: {paddingHorizontal: 6, fontSize: 12},
    tabs: {flex: 1},
    label: {fontSize: 14, color: fonts.black2},
    indicator: {height: 3, backgroundColor: colors.primary},
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
