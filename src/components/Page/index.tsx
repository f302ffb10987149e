import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Header, type HeaderProps} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';

type Props = HeaderProps & {
  /** One white sheet in place of the grey ground on which cards lie. */
  isWhite?: boolean;
  children: ReactNode;
};

/** The frame of a page: its header, and the ground below. */
export function Page({isWhite = false, children, ...header}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.page, isWhite && styles.white]}>
      <Header statusBar {...header} />
      {children}
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    white: {backgroundColor: colors.background},
  });
