import {type ReactNode, useRef, useState} from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Overlay} from '@/components/Overlay';
import {addOverlay} from '@/components/OverlayHost';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type DialogProps = {
  visible?: boolean;
  title?: string;
  content?: ReactNode;
  contentTextStyle?: StyleProp<TextStyle>;
  footer?: boolean;
  /** Empty or null: no left button. */
  cancelText?: string | null;
  /** Empty: no right button. */
  okText?: string | null;
  okBtnStyle?: StyleProp<ViewStyle>;
  okBtnTextStyle?: StyleProp<TextStyle>;
  /**
   * With a promise the dialog waits, and closes when it is kept. A handler that takes `close` closes for itself;
   * of the others an empty result closes at once.
   */
  onOk?: (close: () => void) => unknown;
  /** A handler that takes `close` closes for itself. */
  onCancel?: (close: () => void) => unknown;
  close?: () => void;
};

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as {then?: unknown} | null)?.then === 'function';

/** A question in the middle of the screen. */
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
  const [isBusy, setIsBusy] = useState(false);
  const busy = useRef(false);

  function setBusy(next: boolean) {
    busy.current = next;
    setIsBusy(next);
  }

  function cancel() {
    onCancel?.(close);
    if (!onCancel?.length) close();
  }

  async function confirm() {
    if (busy.current) return;
    if (!onOk) return close();
    const result = onOk(close);
    if (isPromise(result)) {
      setBusy(true);
      try {
        await result;
        close();
      } catch (reason) {
        console.warn(reason);
      }
      setBusy(false);
    } else if (!result && !onOk.length) {
      close();
    }
  }

  const hasButtons = footer && Boolean(cancelText || okText);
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
        <View style={styles.content}>
          {typeof content === 'string' || typeof content === 'number' ? (
            <Text style={[styles.contentText, contentTextStyle]}>{content}</Text>
          ) : (
            content
          )}
        </View>
        {hasButtons && (
          <View style={styles.buttons}>
            {Boolean(cancelText) && (
              <Pressable
                accessibilityRole="button"
                onPress={cancel}
                style={({pressed}) => [styles.button, pressed && styles.pressed]}
              >
                <Text style={styles.cancelText}>{cancelText}</Text>
              </Pressable>
            )}
            {Boolean(okText) && (
              <Pressable
                accessibilityRole="button"
                accessibilityState={{busy: isBusy}}
                onPress={confirm}
                style={({pressed}) => [styles.button, styles.ok, okBtnStyle, pressed && styles.pressed]}
              >
                {isBusy && <ActivityIndicator size="small" color="#FFFFFF" />}
                <Text style={[styles.okText, okBtnTextStyle]}>{okText}</Text>
              </Pressable>
            )}
          </View>
        )}
      </View>
    </Overlay>
  );
}

/** How long a closed dialog stays for its fade. */
const FADE = 500;

/** The properties over the default title. */
export const withInfo = (props: DialogProps): DialogProps => ({
  title: formatMessage({id: 'shop.other.hint'}),
  ...props,
});

/** Shows a dialog above all pages, from anywhere. `destroy` takes it away. */
export function WrapConfirm(props: DialogProps) {
  const overlay = addOverlay(null);
  const draw = (visible: boolean) => <Dialog {...props} visible={visible} close={destroy} />;
  function destroy() {
    overlay.update(draw(false));
    setTimeout(overlay.destroy, FADE);
  }
  overlay.update(draw(true));
  return {destroy};
}

Dialog.info = (props: DialogProps) => WrapConfirm(withInfo(props));
