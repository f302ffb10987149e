import {createContext, type ReactNode, useContext} from 'react';
import {ScrollView, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {LoadingIcon} from '@/components/LoadingIcon';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import createStyles from './styles';

/** What a page shares with a dialog or a picker that it places below itself. */
export type ConfirmLink = {
  /** True while the dialog or picker shows. */
  toggle: boolean;
  setToggle?: (toggle: boolean) => void;
  /** The page's action for the dialog's right button, which waits for its promise and takes no second press. */
  setConfirm?: () => unknown;
  // A phone form and its picker of dialling codes:
  settoggle?: (toggle: boolean) => void;
  setCode?: (code: string) => void;
  setMax?: (phoneLength: number) => void;
};

export const ConfirmContext = createContext<ConfirmLink>({toggle: false});

type Props = {title?: ReactNode; leftText?: string; rightText?: string; onCancel?: () => void};

/**
 * A question that a page drives through `ConfirmContext`; the page's action closes it when it has done its work. A long
 * text scrolls above its buttons.
 */
export function ContextConfirmModal({
  title = formatMessage({id: 'components.confirm.title'}),
  leftText = formatMessage({id: 'findShop.btn.off'}),
  rightText = formatMessage({id: 'order.btn.sure'}),
  onCancel,
}: Props) {
  const styles = useStyles(createStyles);
  const {toggle, setToggle, setConfirm} = useContext(ConfirmContext);
  const [confirm, isBusy] = useSubmit(async () => {
    await setConfirm?.();
  });
  return (
    <Overlay useModal visible={toggle} position="center" opacity={0.5}>
      <View accessibilityRole="alert" style={styles.box}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.body}>
          <TextOr style={styles.title}>{title}</TextOr>
        </ScrollView>
        <View style={styles.buttons}>
          <Tappable onPress={() => (onCancel ? onCancel() : setToggle?.(!toggle))} style={styles.button}>
            <FrameText style={styles.leftText}>{leftText}</FrameText>
          </Tappable>
          <Tappable aria-busy={isBusy} onPress={confirm} style={[styles.button, styles.right]}>
            {isBusy && <LoadingIcon color="#FFFFFF" />}
            <FrameText style={styles.rightText}>{rightText}</FrameText>
          </Tappable>
        </View>
      </View>
    </Overlay>
  );
}
