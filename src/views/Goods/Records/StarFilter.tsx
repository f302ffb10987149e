import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {countOf, STAR_LEVELS} from './starLevels';

type Props = {
  productId: Digits;
  shopType?: Digits;
  value: number;
  onChange: (starLevel: number) => void;
};

/** Chips for all, good, middling and bad evaluations, with how many there are of each. */
export function StarFilter({productId, shopType, value, onChange}: Props) {
  const styles = useStyles(createStyles);
  const {data: summary} = useLoaded(
    () => PublicApi.getMemberMobileCommentMallTradeSummary({shopType, productId}),
    [shopType, productId],
  );
  return (
    <View style={styles.strip}>
      {STAR_LEVELS.map(level => {
        const isChosen = level.starLevel === value;
        return (
          <Tappable
            key={level.starLevel}
            aria-selected={isChosen}
            hitSlop={{top: 8, bottom: 8}}
            onPress={() => onChange(level.starLevel)}
            style={[styles.chip, isChosen && styles.chosenChip]}
          >
            <Text style={[styles.text, isChosen && styles.chosenText]}>
              {joinTexts(formatMessage({id: level.label}), `(${countOf(summary, level)})`)}
            </Text>
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    chip: {
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: 6,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.border,
      backgroundColor: colors.border,
    },
    chosenChip: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    text: {fontSize: 12, color: fonts.black2},
    chosenText: {color: colors.primary},
  });
