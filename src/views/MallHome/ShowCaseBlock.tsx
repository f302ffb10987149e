/*
 * Draws the operator's showcase as a grid, two cards to a row, and opens a page for the card that
 * is tapped. While loading it shows grey places instead; a block that is switched off or has no
 * entries draws nothing. All cards share one tap guard, so a quick second tap is dropped even when
 * it lands on another card.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {ShowCaseEntry, TemplateBlock} from '@/api/types/template';
import {XSize} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';

/**
 * The entry type that opens the Activity page by id; an entry of another type is handed whole to
 * the ShowCase page.
 */
const ACTIVITY = 2;
const MOST = 4;
/**
 * Card and picture share this height, so the placeholders are as tall as the cards that replace
 * them.
 */
const HEIGHT = XSize(120);
/** Milliseconds before another tap counts. */
const PAUSE = 500;

type Props = {config?: TemplateBlock<ShowCaseEntry[]>; isLoading?: boolean};

/** Up to four pictures, each the door to a list of goods, shops or brands, or to an activity. */
export function ShowCaseBlock({config, isLoading = false}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // Kept in a ref, since a tap need not redraw the block. Starting one pause below zero lets the
  // very first tap through whatever the clock says.
  const openedAt = useRef(-PAUSE);

  function open(entry: ShowCaseEntry) {
    const now = Date.now();
    // A dropped tap does not move `openedAt`, so the pause runs from the last tap that counted: of
    // taps at 0, 300 and 600 ms the first and the third open a page.
    if (now - openedAt.current < PAUSE) return;
    openedAt.current = now;
    if (entry.type === ACTIVITY) navigation.navigate('Activity', {id: entry.id as Digits});
    else navigation.navigate('ShowCase', entry);
  }

  // Comes before the check of `config`, which may still be undefined while the template loads.
  if (isLoading) {
    return (
      <View style={styles.block}>
        {[1, 2, 3, 4].map(place => (
          <View key={place} style={styles.half}>
            <View style={styles.card} />
          </View>
        ))}
      </View>
    );
  }
  if (!config?.status || !config.details?.length) return null;
  return (
    <View style={styles.block}>
      {config.details.slice(0, MOST).map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may be alike in all but their place
        <View key={index} style={styles.half}>
          <Tappable
            accessibilityRole="link"
            accessibilityLabel={entry.name}
            onPress={() => open(entry)}
            style={styles.card}
          >
            <PreviewImage source={entry.banner} width="100%" height={HEIGHT} />
          </Tappable>
        </View>
      ))}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginTop: margins['margin-xxs'],
      marginBottom: -margins['margin-xxs'],
      paddingHorizontal: paddings['padding-xxs'],
    },
    half: {width: '50%', padding: paddings['padding-xxs']},
    card: {height: HEIGHT, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
  });
