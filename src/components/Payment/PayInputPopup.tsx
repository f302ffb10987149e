import {StyleSheet, Text, View} from 'react-native';
import {BusyBox} from '@/components/BusyBox';
import {CodeInput} from '@/components/CodeInput';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  visible: boolean;
  onCancel: () => void;
  /** What is paid, and the sign before it; points have none. */
  total?: number | string;
  currency?: string;
  /** Called with the six digits, and with a call that empties the boxes. */
  onCodeFinish: (code: string, clear: () => void) => void;
  /** The payment is under way: no digit can be changed. */
  loading?: boolean;
  isError?: boolean;
  /** Why the payment was refused, where more than the password can be wrong. */
  fault?: string;
  title?: string;
};

/** Takes the pay password. Each time it opens its boxes are empty. */
export function PayInputPopup({
  visible,
  onCancel,
  total = 0,
  currency = formatMessage({id: 'common.unit$'}),
  onCodeFinish,
  loading = false,
  isError = false,
  fault = isError ? formatMessage({id: 'components.payInputPopup.errorText'}) : '',
  title = formatMessage({id: 'creditApplication.yuezhifu'}),
}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Popup
      useModal
      visible={visible}
      title={title}
      isBusy={loading}
      onClose={onCancel}
      contentStyle={styles.body}
    >
      <Text style={styles.amount}>{[currency, total].filter(part => part !== '').join(' ')}</Text>
      <Text style={styles.hint}>{formatMessage({id: 'components.payInputPopup.tips'})}</Text>
      <View style={styles.code}>
        {visible && <CodeInput autoFocus isEncrypt disabled={loading} onFinish={onCodeFinish} />}
      </View>
      {fault !== '' && (
        <Text accessibilityRole="alert" style={styles.fault}>
          {fault}
        </Text>
      )}
      <BusyBox visible={loading} />
    </Popup>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {
      minHeight: 240,
      alignItems: 'stretch',
      paddingHorizontal: paddings['padding-l'],
      paddingVertical: paddings['padding-l'],
    },
    amount: {textAlign: 'center', fontSize: 28, fontWeight: '700', color: fonts.black1},
    hint: {
      marginTop: margins['margin-l'],
      textAlign: 'center',
      fontSize: 13,
      color: fonts.black3,
    },
    code: {marginTop: margins['margin-xs'], height: 56},
    fault: {marginTop: margins['margin-s'], textAlign: 'center', fontSize: 13, color: colors.fault},
  });
