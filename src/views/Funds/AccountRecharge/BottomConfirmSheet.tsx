import type {ReactNode} from 'react';
import {BottomBar} from '@/components/BottomBar';
import {Popup} from '@/components/Popup';
import {formatMessage} from '@/services/text';

type Props = {
  title: string;
  confirmText?: string;
  visible: boolean;
  /** What the button has started is under way: it stays open. */
  isBusy?: boolean;
  onConfirm: () => void;
  onClose: () => void;
  children?: ReactNode;
};

/** Something to look over and to confirm. It stays open until its owner closes it. */
export const BottomConfirmSheet = ({
  confirmText = formatMessage({id: 'electronicSignature.btn.sure'}),
  isBusy,
  onConfirm,
  ...panel
}: Props) => (
  <Popup
    useModal
    {...panel}
    isBusy={isBusy}
    footer={<BottomBar buttons={[{label: confirmText, loading: isBusy, onPress: onConfirm}]} />}
  />
);
