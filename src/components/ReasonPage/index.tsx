import {StyleSheet} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView, Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {TextArea} from '@/components/TextArea';
import {type Theme, useStyles} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsent} from '@/services/useUnsent';

type Props = {
  title: string;
  placeholder: string;
  /** Said when nothing was typed. Without it the reason may be left out. */
  missing?: string;
  maxLength?: number;
  confirmText?: string;
  send: (reason: string) => Promise<ApiReply<unknown>>;
  success?: string;
  /** Learns of it first, as a rule the opener's `refresh`. */
  tell?: () => void;
  /** Where it leads when the decision has been taken. */
  next: () => void;
};

/** Asks why a document is turned down, and sends it. After a refusal the reason is still there for another try. */
export function ReasonPage({title, placeholder, missing, maxLength, confirmText, send, ...after}: Props) {
  const styles = useStyles(createStyles);
  const [reason, setReason] = useUnsent('');
  const [confirm, isSending] = useSave(() => {
    if (reason || !missing) return send(reason);
    Toast.show(missing);
  }, after);
  return (
    <Page title={title}>
      <InputScrollView>
        <TextArea
          autoFocus
          placeholder={placeholder}
          maxLength={maxLength}
          value={reason}
          onChange={setReason}
          style={styles.field}
        />
      </InputScrollView>
      <BottomBar
        buttons={[
          {
            label: confirmText ?? formatMessage({id: 'workbench.queren'}),
            loading: isSending,
            onPress: confirm,
          },
        ]}
      />
    </Page>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    field: {margin: margins['margin-xs'], backgroundColor: colors.card},
  });
