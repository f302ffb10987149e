import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Copy} from '@/components/Copy';
import {Icons, ThemeColor} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  number?: string;
  /** A tap on the number follows the parcel. */
  onNumber?: () => void;
  state?: string;
  /** Who carries it. */
  carrier?: string;
  /** The way on: how it travels. Without a carrier its name stands there. */
  way?: {name: string; open: () => void};
  isChosen: boolean;
  /** When it left and came. */
  children?: ReactNode;
};

/** One parcel of an order or of an after-sale. */
export function ParcelCard({number, onNumber, state, carrier, way, isChosen, children}: Props) {
  const styles = useStyles(createStyles);
  const shownNumber = <Text style={styles.numberText}>{number}</Text>;
  return (
    <View style={[styles.card, isChosen && styles.chosen]}>
      <View style={styles.row}>
        {number ? (
          <View style={styles.number}>
            {onNumber ? (
              <Tappable accessibilityRole="link" hitSlop={10} onPress={onNumber} style={styles.link}>
                {shownNumber}
              </Tappable>
            ) : (
              shownNumber
            )}
            <Copy text={number} />
          </View>
        ) : (
          <View />
        )}
        <Text style={styles.state}>{state}</Text>
      </View>
      {way && (
        <Tappable accessibilityLabel={way.name} hitSlop={8} onPress={way.open} style={styles.row}>
          {carrier ? (
            <TagLabel type="primary" mode="inner" name={carrier} />
          ) : (
            <Text style={styles.way}>{way.name}</Text>
          )}
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      )}
      {children}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      // In a row all are as high as the highest.
      flexGrow: 1,
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderColor: colors.card,
    },
    chosen: {borderColor: colors.primary},
    // With large letters the state goes below.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: margins['margin-xs'],
    },
    number: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    link: {flexShrink: 1},
    numberText: {flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    state: {fontSize: 12, color: ThemeColor.orange[5]},
    way: {fontSize: 12, color: fonts.black2},
  });
