import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Copy} from '@/components/Copy';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import type {LoadedAnswer} from '@/services/useLoaded';

type Content = {
  number: string;
  /** Leads to how far the document has come. */
  openStatus: () => void;
  /** Cards, one below the other. */
  cards: ReactNode;
  foot?: ReactNode;
};

type Props<Doc> = {of: LoadedAnswer<Doc>; children: (document: NonNullable<Doc>) => Content};

/** From here on the state has gone out of sight, and the header names it. */
const SCROLLED = 9;

/** A request for quotation, or a quotation, with its state on top. */
export function InquiryFrame<Doc extends {details?: string; interiorStateName?: string}>({
  of: document,
  children: view,
}: Props<Doc>) {
  const styles = useStyles(createStyles);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <Page backgroundColor={science.colors.primary} title={isScrolled ? document.data?.interiorStateName : ''}>
      <Loaded of={document}>
        {loaded => {
          const {number, openStatus, cards, foot} = view(loaded);
          return (
            <>
              <ScrollView
                scrollEventThrottle={16}
                onScroll={({nativeEvent}) =>
                  setIsScrolled(Math.round(nativeEvent.contentOffset.y) > SCROLLED)
                }
                style={styles.scroller}
              >
                <Tappable accessibilityRole="link" fade={0.9} onPress={openStatus} style={styles.band}>
                  <FrameText style={styles.state}>{loaded.interiorStateName}</FrameText>
                  <Icons name="right" size={16} color="#FFFFFF" />
                </Tappable>
                <View style={styles.cards}>
                  <View style={styles.head}>
                    <CardTitle>{loaded.details ?? ''}</CardTitle>
                    <Copy text={number} description={number} customDescriptionStyle={styles.number} />
                  </View>
                  {cards}
                </View>
              </ScrollView>
              {foot}
            </>
          );
        }}
      </Loaded>
    </Page>
  );
}

const OVERLAP = 28;

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    band: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-m'],
      paddingTop: paddings['padding-xs'],
      paddingBottom: paddings['padding-m'] + OVERLAP,
      backgroundColor: colors.primary,
    },
    state: {fontSize: 20, lineHeight: 28, fontWeight: '500', color: '#FFFFFF'},
    cards: {
      gap: margins['margin-xs'],
      marginTop: -OVERLAP,
      paddingHorizontal: paddings['padding-xs'],
      paddingBottom: paddings['padding-m'],
    },
    head: {...card, padding: paddings['padding-s']},
    number: {fontSize: 12, color: fonts.black3},
  });
