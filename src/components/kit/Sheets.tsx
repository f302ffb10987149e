import type {ReactNode} from 'react';
import {
  KeyboardAvoidingView,
  type ModalProps,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import {AboveBottomBar} from '@/components/AboveBottomBar';
import {ModalWindow} from '@/components/ModalWindow';
import {formatMessage} from '@/services/text';
import {theme} from './theme';
import {View} from './View';

export type SheetsProps = Omit<ModalProps, 'style'> & {
  visible?: boolean;
  /** A tap on the dimmed page. */
  toggle?: () => void;
  /** Laid over the panel's style. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A panel that rises from the bottom of the screen over the dimmed page. */
export function Sheets({visible, toggle, containerStyle, style: _, children, ...rest}: SheetsProps) {
  return (
    <ModalWindow
      testID="sheet"
      animationType="fade"
      {...rest}
      visible={visible}
      onRequestClose={event => (rest.onRequestClose ?? toggle)?.(event)}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable
          accessible={toggle !== undefined}
          accessibilityRole="button"
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={() => toggle?.()}
          style={styles.backdrop}
        />
        <AboveBottomBar>
          <View style={[styles.panel, containerStyle]}>
            <ScrollView
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              style={styles.content}
            >
              {children}
            </ScrollView>
          </View>
        </AboveBottomBar>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)'},
  panel: {
    flexDirection: 'column',
    maxHeight: '80%',
    paddingVertical: theme.size.paddingMiddle,
    paddingHorizontal: theme.size.paddingSmall,
    borderTopLeftRadius: theme.sheets.borderRadius,
    borderTopRightRadius: theme.sheets.borderRadius,
    backgroundColor: theme.sheets.backgroundColor,
  },
  content: {flexGrow: 0, flexShrink: 1, width: '100%'},
});
