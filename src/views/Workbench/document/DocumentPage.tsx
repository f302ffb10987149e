import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {DocumentStates} from '@/components/DocumentStates';
import {Tabs, ThemeColor} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';
import type {DocumentState} from './states';

type Tab = {
  title: TextId;
  /** Cards, one below the other. */
  content: ReactNode;
  /** Scrolls by itself, as a paged list does. */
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

/** One document of the workbench: what it is about, where it stands, all that is in it, and the next step. */
export function DocumentPage<Doc>({title, of: document, onBack, children: view}: Props<Doc>) {
  return (
    <Page title={title} backgroundColor={science.colors.primary} onBack={onBack}>
      <Loaded of={document}>{loaded => <Shown {...view(loaded)} />}</Loaded>
    </Page>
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

/** The name of a state on a pale ground of its colour; a grey one has none. */
function look(state: ShownState) {
  const [, ground, , , , color] = ThemeColor[state.tag ?? 'gray'];
  return {name: 'text' in state ? state.text : formatMessage({id: state.name}), color, ground};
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
      <DocumentStates outer={look(states[0])} inner={look(states[1])} />
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {gap: margins['margin-s'], padding: paddings['padding-m'], backgroundColor: colors.card},
    headLine: {fontSize: 16, fontWeight: 'bold', color: fonts.black1},
    tabs: {flex: 1},
    label: {fontSize: 14, color: fonts.black2},
    indicator: {height: 3, backgroundColor: colors.primary},
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
