/*
 * Draws a question with up to two buttons inside an Overlay, and lets code outside any component
 * open one. Dialog.info fills in the title and goes through WrapConfirm to showAbove, which draws
 * the dialog visible, and on `close` draws it hidden before removing it. In between, useAnswers
 * turns presses into calls of the handlers and decides whether `close` follows.
 */
import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {showAbove} from './showAbove';
import createStyles from './styles';
import {type Answers, useAnswers} from './useAnswers';

export type DialogProps = Answers & {
  /**
   * Counts only where Dialog is rendered directly: WrapConfirm sets `visible` and `close` after
   * the spread, so values given to Dialog.info are replaced.
   */
  visible?: boolean;
  title?: string;
  content?: ReactNode;
  contentTextStyle?: StyleProp<TextStyle>;
  /**
   * With false, a tap beside the dialog or the back key closes it, and neither onOk nor onCancel
   * runs.
   */
  footer?: boolean;
  /** Empty or null: no left button. */
  cancelText?: string | null;
  /** Empty: no right button. */
  okText?: string | null;
  okBtnStyle?: StyleProp<ViewStyle>;
  okBtnTextStyle?: StyleProp<TextStyle>;
};

/** A question in the middle of the screen. A long text scrolls above its buttons. */
export function Dialog({
  visible = false,
  title = formatMessage({id: 'shop.other.hint'}),
  content = '',
  contentTextStyle,
  footer = true,
  cancelText = formatMessage({id: 'findShop.btn.off'}),
  okText = formatMessage({id: 'order.btn.sure'}),
  okBtnStyle,
  okBtnTextStyle,
  onOk,
  onCancel,
  close = () => {},
}: DialogProps) {
  const styles = useStyles(createStyles);
  // While a promise from onOk is pending a second confirm is ignored, but cancel still works.
  const {isBusy, confirm, cancel} = useAnswers({onOk, onCancel, close});
  // Defaults replace undefined but not null or '', so cancelText null with okText '' gives false
  // even when footer is true. Then the ways to close without an answer open up; otherwise the
  // dialog could not be left.
  const hasButtons = footer && Boolean(cancelText || okText);
  // With buttons, a tap beside does nothing, and the back key acts as the left button. If just the
  // right button is there, the back key gets an empty function, so the question has to be
  // answered.
  return (
    <Overlay
      visible={visible}
      position="center"
      onClick={hasButtons ? undefined : close}
      onBack={hasButtons ? (cancelText ? cancel : () => {}) : close}
    >
      <View accessibilityRole="alert" style={styles.box}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          <TextOr style={[styles.contentText, contentTextStyle]}>{content}</TextOr>
        </ScrollView>
        {hasButtons && (
          <View style={styles.buttons}>
            {Boolean(cancelText) && (
              <Tappable onPress={cancel} style={styles.button}>
                <FrameText style={styles.cancelText}>{cancelText}</FrameText>
              </Tappable>
            )}
            {Boolean(okText) && (
              <Tappable aria-busy={isBusy} onPress={confirm} style={[styles.button, styles.ok, okBtnStyle]}>
                {isBusy && <ActivityIndicator size="small" color="#FFFFFF" />}
                <FrameText style={[styles.okText, okBtnTextStyle]}>{okText}</FrameText>
              </Tappable>
            )}
          </View>
        )}
      </View>
    </Overlay>
  );
}

/** The properties over the default title. */
export const withInfo = (props: DialogProps): DialogProps => ({
  title: formatMessage({id: 'shop.other.hint'}),
  ...props,
});

/** Shows a dialog above all pages, from anywhere. `destroy` takes it away. */
export const WrapConfirm = (props: DialogProps) =>
  showAbove((visible, close) => <Dialog {...props} visible={visible} close={close} />);

Dialog.info = (props: DialogProps) => WrapConfirm(withInfo(props));
