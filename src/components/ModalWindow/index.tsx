import {Modal, type ModalProps} from 'react-native';
import {WindowInsets} from '@/components/AboveBottomBar';
import {OverlayLayer} from '@/components/OverlayHost';
import {useHasOpened} from '@/services/useHasOpened';

/** A window over the whole screen, the phone's bars included. Toasts and dialogs that open later stand above it. */
export function ModalWindow({children, ...rest}: ModalProps) {
  if (!useHasOpened(rest.visible ?? true)) return null;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent {...rest}>
      <WindowInsets>
        {children}
        <OverlayLayer />
      </WindowInsets>
    </Modal>
  );
}
