/*
 * Draws one marketing activity as a row: a bordered tag if there is one, its description, and an
 * arrow if the row leads somewhere. The content is built first and then wrapped in a plain View or
 * a Tappable, depending on whether onOpen was given.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {ActivityTag} from '@/api/types/marketing';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  tag: ActivityTag;
  /**
   * A row can't see its neighbours, so the caller says which one comes first; that one goes
   * without the dividing line on top.
   */
  isFirst: boolean;
  /** Leads to its goods, where it has a page of them. */
  onOpen?: () => void;
};

/** What an activity offers. */
export function ActivityRow({tag: {preferentialTag, preferentialTagDesc}, isFirst, onOpen}: Props) {
  const styles = useStyles(createStyles);
  // Shared by both wrappers below, so a row looks the same whether or not it can be pressed, apart
  // from the arrow.
  const row = (
    <>
      {Boolean(preferentialTag) && (
        <Text numberOfLines={1} style={styles.tag}>
          {preferentialTag}
        </Text>
      )}
      <Text style={styles.text}>{preferentialTagDesc}</Text>
      {onOpen && <Icons name="right" size={12} color={science.fonts.black4} />}
    </>
  );
  // For the first row the second entry is false, which React Native skips in a style array.
  const look = [styles.row, !isFirst && styles.next];
  if (!onOpen) return <View style={look}>{row}</View>;
  return (
    <Tappable accessibilityRole="link" onPress={onOpen} style={look}>
      {row}
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 48,
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
    },
    next: {borderTopWidth: 1, borderTopColor: colors.border},
    tag: {
      width: 54,
      borderWidth: 0.5,
      borderRadius: 4,
      borderColor: colors.promotion,
      fontSize: 12,
      lineHeight: 20,
      textAlign: 'center',
      color: colors.promotion,
    },
    text: {flex: 1, fontSize: 13, lineHeight: 18, color: fonts.black1},
  });
