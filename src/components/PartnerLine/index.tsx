import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {TextOr} from '@/components/TextOr';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  logo?: string;
  name?: string;
  /** The state of the document, below the name where both don't fit in one line. */
  state?: ReactNode;
};

/** Heads the card of an order or an application: with which shop it was made, and how it stands. */
export function PartnerLine({logo, name, state}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.line}>
      <View style={styles.partner}>
        <PreviewImage source={logo} width={16} height={16} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Icons name="right" size={12} color={science.fonts.black4} />
      </View>
      <TextOr style={styles.state}>{state}</TextOr>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: margins['margin-s'],
      rowGap: margins['margin-xxs'],
    },
    partner: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    name: {flexShrink: 1, fontSize: 13, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    state: {fontSize: 12, lineHeight: 20, color: fonts.black3},
  });
