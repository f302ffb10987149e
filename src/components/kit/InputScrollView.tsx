/*
 * Puts a scroll view inside the keyboard-avoiding container. With taps set to "handled", a button
 * in the form reacts at the first tap while the keyboard is open; scrollProps come later and can
 * change that.
 */
import type {ReactNode} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet, type ViewProps} from 'react-native';
import {AboveKeyboard} from '@/components/AboveKeyboard';

export type InputScrollViewProps = ViewProps & {
  scrollProps?: ScrollViewProps;
  children?: ReactNode;
};

/** Scrolls a form and keeps the field in use above the keyboard. */
export const InputScrollView = ({scrollProps, style, children, ...rest}: InputScrollViewProps) => (
  <AboveKeyboard {...rest} style={[styles.container, style]}>
    <ScrollView keyboardShouldPersistTaps="handled" {...scrollProps}>
      {children}
    </ScrollView>
  </AboveKeyboard>
);

const styles = StyleSheet.create({container: {flex: 1}});
