import {useRef} from 'react';
import {StyleSheet, Text, type TextInput} from 'react-native';
import type {PhoneNumber} from '@/api/types/member';
import {useSecondsLeft} from '@/components/CountDown/useSecondsLeft';
import {EntryLine, type EntryLineProps} from '@/components/EntryLine';
import {Spinner} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {encryptedByAES} from '@/services/cipher';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {phoneFault, type TypedNumber} from './phoneNumbers';

/** Seconds before another code can be asked for. */
const WAIT = 60;

type Props = Omit<EntryLineProps, 'suffix'> & {
  /** Where the code goes. */
  number: TypedNumber;
  /** Has the gateway send a code. */
  send: (number: PhoneNumber) => Promise<ApiReply>;
  /** The endpoint takes the number encrypted. */
  isEncrypted?: boolean;
  /** Told when there is no number that a code could go to. */
  onPhoneFault: (text: string) => void;
};

/** The code from a text message, with the button that asks for one. The next can be asked for a minute later. */
export function SmsCodeField(props: Props) {
  const {ref, number, send, isEncrypted = false, onPhoneFault, onChange, ...line} = props;
  const styles = useStyles(createStyles);
  const input = useRef<TextInput>(null);
  const [secondsLeft, startWait] = useSecondsLeft();

  const [ask, isAsking] = useSave(
    async () => {
      const fault = phoneFault(number, 'login.ple.phone_num');
      if (fault) return onPhoneFault(fault);
      const {countryCode, phone} = number;
      return send({countryCode, phone: isEncrypted ? encryptedByAES(phone) : phone});
    },
    {
      success: formatMessage({id: 'login.success.send'}),
      tell: () => {
        startWait(WAIT);
        input.current?.focus();
      },
    },
  );

  function button() {
    if (isAsking) return <Spinner size="small" />;
    if (secondsLeft > 0) {
      // From "59s" to "00s", each for a second.
      return <Text style={styles.waiting}>{String(secondsLeft - 1).padStart(2, '0')}s</Text>;
    }
    return (
      <Tappable hitSlop={12} onPress={ask}>
        <Text style={styles.ask}>{formatMessage({id: 'login.codePle.get'})}</Text>
      </Tappable>
    );
  }

  return (
    <EntryLine
      inputMode="numeric"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      {...line}
      // A code copied from a message often comes with a blank.
      onChange={text => onChange?.(text.replace(/\s/g, ''))}
      ref={node => {
        input.current = node;
        if (typeof ref === 'function') ref(node);
        else if (ref) ref.current = node;
      }}
      suffix={button()}
    />
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    // Some languages need a second line.
    ask: {maxWidth: 112, fontSize: 14, lineHeight: 18, textAlign: 'right', color: colors.primary},
    waiting: {fontSize: 14, color: fonts.black3, fontVariant: ['tabular-nums']},
  });
