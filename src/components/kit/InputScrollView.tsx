import type {ReactNode} from 'react';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';

export type InputScrollViewProps = KeyboardAvoidingViewProps & {
  scrollProps?: ScrollViewProps;
  children?: ReactNode;
};

/**
 * Scrolls a form and keeps the field in use above the keyboard. The app draws behind the phone's bars, where Android
 * doesn't shrink the window for the keyboard, so the space is made here.
 */
export const InputScrollView = ({scrollProps, style, children, ...rest}: InputScrollViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...rest} style={[styles.container, style]}>
    <ScrollView keyboardShouldPersistTaps="handled" {...scrollProps}>
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({container: {flex: 1}});
