import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {customStyle?: StyleProp<ViewStyle>; children?: ReactNode};

/** A light panel with a coloured edge, for one thing among several on a card. */
export function AsTicket({customStyle, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.ticket, customStyle]}>
      <View style={styles.edge} />
      {children}
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    ticket: {
      borderRadius: 4,
      overflow: 'hidden',
      padding: paddings['padding-xs'],
      paddingLeft: paddings['padding-s'],
      backgroundColor: '#FAFBFC',
    },
    edge: {position: 'absolute', left: 0, top: 0, bottom: 0, width: 2, backgroundColor: colors.primary},
  });
