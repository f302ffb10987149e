import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SlideUpPanel} from '@/components/SlideUpPanel';
import {ResetStyle} from './scale';
import {theme} from './theme';

export type SheetsProps = {
  visible?: boolean;
  /** A tap on the dimmed page. */
  toggle?: () => void;
  /** The phone's back key, which otherwise counts as a tap on the dimmed page. */
  onRequestClose?: () => void;
  /** Stays while the content scrolls, such as a `SheetHead`. */
  head?: ReactNode;
  /** Laid over the panel's style. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The panel of `Popup` in the kit's look, above the whole app. */
export function Sheets({
  visible,
  toggle,
  onRequestClose = toggle,
  head,
  containerStyle,
  children,
}: SheetsProps) {
  return (
    <SlideUpPanel
      useModal
      opacity={0.2}
      visible={visible}
      onClose={toggle}
      onBack={onRequestClose}
      style={ResetStyle([styles.panel, containerStyle])}
    >
      {head}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.content}
      >
        {children}
      </ScrollView>
    </SlideUpPanel>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingVertical: theme.size.paddingMiddle,
    paddingHorizontal: theme.size.paddingSmall,
    borderTopLeftRadius: theme.sheets.borderRadius,
    borderTopRightRadius: theme.sheets.borderRadius,
    backgroundColor: theme.sheets.backgroundColor,
  },
  content: {flexGrow: 0, flexShrink: 1, width: '100%'},
});
