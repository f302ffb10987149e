import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {ChoiceRows} from '@/components/ChoiceSheet';
import {Icons} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {TextArea} from '@/components/TextArea';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';

type Props = {
  visible: boolean;
  title: string;
  /** To choose from; the first is chosen at the start. Without them the reason is typed. */
  reasons?: string[];
  placeholder?: string;
  maxLength?: number;
  cancelText?: string;
  confirmText?: string;
  onClose: () => void;
  /** Gets the reason, empty when nothing was typed. The button waits for the promise; then the page closes the popup. */
  onConfirm: (reason: string) => Promise<unknown>;
};

const asOption = (reason: string) => ({value: reason, label: reason});

/** Asks why: with reasons to choose from, with a field for another one. What was typed stays when it is closed. */
export function ReasonPopup({
  visible,
  title,
  reasons = [],
  placeholder = formatMessage({id: 'order.reason.otherPle'}),
  maxLength,
  cancelText = formatMessage({id: 'findShop.btn.off'}),
  confirmText = formatMessage({id: 'order.btn.sure'}),
  onClose,
  onConfirm,
}: Props) {
  const styles = useStyles(createStyles);
  const [chosen, setChosen] = useState(reasons[0]);
  const [typed, setTyped] = useState('');
  const [wantsOther, setWantsOther] = useState(false);
  const isTyping = wantsOther || !reasons.length;

  // An empty field leaves the reason that was chosen before; a typed one counts only while it is on screen.
  const [confirm, isSending] = useSubmit(async () => {
    await onConfirm((isTyping && typed.trim()) || chosen || '');
  });
  function close() {
    setWantsOther(false);
    onClose();
  }

  return (
    <Popup
      useModal
      visible={visible}
      title={title}
      isBusy={isSending}
      onClose={close}
      footer={
        <BottomBar
          buttons={[
            {label: cancelText, plain: true, disabled: isSending, onPress: close},
            {label: confirmText, loading: isSending, onPress: confirm},
          ]}
        />
      }
    >
      {isTyping ? (
        <TextArea
          autoFocus={wantsOther}
          placeholder={placeholder}
          maxLength={maxLength}
          value={typed}
          onChange={setTyped}
          style={styles.field}
        />
      ) : (
        <>
          <ChoiceRows rows={reasons} option={asOption} value={chosen} onChoose={setChosen} />
          <Tappable onPress={() => setWantsOther(true)} style={styles.other}>
            <Text style={styles.otherText}>{formatMessage({id: 'order.reason.other'})}</Text>
            <Icons name="right" size={14} color={science.fonts.black4} />
          </Tappable>
        </>
      )}
    </Popup>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    field: {margin: margins['margin-m']},
    other: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: paddings['padding-m'],
    },
    otherText: {fontSize: 14, color: fonts.black1},
  });
