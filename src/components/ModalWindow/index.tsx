import {useRef} from 'react';
import {Modal, type ModalProps} from 'react-native';
import {WindowInsets} from '@/components/AboveBottomBar';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {WindowKeys} from '@/components/Overlay/windowKeys';
import {OverlayLayer} from '@/components/OverlayHost';
import {useHasOpened} from '@/services/useHasOpened';

/** A window over the whole screen, the phone's bars included. Toasts and dialogs that open later stand above it. */
export function ModalWindow({children, onRequestClose, ...rest}: ModalProps) {
  const keys = useRef<(() => void)[]>([]).current;
  // The phone's back key belongs to what has opened last within the window, for example a question above it.
  const goBack = (event?: unknown) => (keys.at(-1) ?? onRequestClose)?.(event as never);
  useBackKey((rest.visible ?? true) ? goBack : undefined, 'window');
  if (!useHasOpened(rest.visible ?? true)) return null;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent {...rest} onRequestClose={goBack}>
      <WindowKeys value={keys}>
        <WindowInsets>
          {children}
          <OverlayLayer />
        </WindowInsets>
      </WindowKeys>
    </Modal>
  );
}
