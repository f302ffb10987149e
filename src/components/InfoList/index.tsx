import type {ReactNode} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Copy} from '@/components/Copy';
import {TextOr} from '@/components/TextOr';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

export {FieldRows} from './FieldRows';

export type InfoRow = {
  /** A text id; anything else is shown as written. */
  label?: TextId | (string & {});
  /** The value. A row without one isn't shown. */
  extra?: ReactNode;
  /** Heads the rows below it. */
  isTitle?: boolean;
  /** Shows the value with all its lines; others end after two. */
  isWhole?: boolean;
  /** A button behind the value copies it. */
  isCopy?: boolean;
  /** The value is an element that stands as it is: under its label, */
  flexDirection?: boolean;
  /** or beside it. */
  viewStyle?: boolean;
  /** No room above and below. */
  vertical?: boolean;
};

type Props = {dataSource: InfoRow[]; paddingHorizontal?: number; color?: string};

/** The fields of a document, label and value, one below the other. Without any value nothing shows, no title either. */
export function InfoList({dataSource, paddingHorizontal = 12, color}: Props) {
  const styles = useStyles(createStyles);
  const {fontScale} = useWindowDimensions();
  // Larger letters need more lines for the same text, as fewer of them stand in one.
  const lines = Math.ceil(2 * fontScale ** 2);
  if (!dataSource.some(({extra}) => extra)) return null;
  return (
    <View style={[styles.list, {paddingHorizontal}]}>
      {dataSource.map((row, position) => {
        const {label, extra, isTitle, isWhole, isCopy, flexDirection, viewStyle, vertical} = row;
        if (!isTitle && !extra) return null;
        const isOwn = flexDirection || viewStyle;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one label.
            key={position}
            style={[flexDirection ? styles.stacked : styles.row, vertical && styles.tight]}
          >
            {label ? (
              <Text
                accessibilityRole={isTitle ? 'header' : undefined}
                style={[styles.label, color !== undefined && {color}, isTitle && styles.title]}
              >
                {formatMessage({id: label as TextId})}
              </Text>
            ) : null}
            {isOwn ? (
              extra
            ) : (
              <View style={styles.valueArea}>
                <TextOr numberOfLines={isWhole ? undefined : lines} style={styles.value}>
                  {extra || null}
                </TextOr>
                {isCopy && <Copy text={String(extra)} />}
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) => {
  const row = {
    gap: margins['margin-xs'],
    paddingVertical: paddings['padding-s'],
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  };
  return StyleSheet.create({
    list: card,
    row: {...row, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    stacked: {...row, alignItems: 'flex-start'},
    tight: {paddingVertical: 0},
    label: {flexShrink: 0, maxWidth: '50%', fontSize: 14, color: fonts.black1},
    title: {maxWidth: '100%', fontWeight: 'bold', color: fonts.black1},
    valueArea: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
    },
    value: {flexShrink: 1, fontSize: 14, textAlign: 'right', color: fonts.black2},
  });
};
