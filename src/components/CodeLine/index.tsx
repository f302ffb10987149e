import {useRef} from 'react';
import {StyleSheet, Text, type TextInput} from 'react-native';
import {useSecondsLeft} from '@/components/CountDown/useSecondsLeft';
import {EntryLine, type EntryLineProps} from '@/components/EntryLine';
import {Spinner} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

/** Seconds before another code can be asked for. */
const WAIT = 60;

export type CodeLineProps = Omit<EntryLineProps, 'suffix'> & {
  /** Has the gateway send a code; gives nothing when the form doesn't say yet where to. */
  // biome-ignore lint/suspicious/noConfusingVoidType: lets it end with `return blame(…)`.
  send: () => Promise<ApiReply> | undefined | void;
};

/** A line for a code that the gateway sends, with the button that asks for one. The next can be asked for a minute later. */
export function CodeLine({ref, send, onChange, ...line}: CodeLineProps) {
  const styles = useStyles(createStyles);
  const input = useRef<TextInput>(null);
  const [secondsLeft, startWait] = useSecondsLeft();
  const [ask, isAsking] = useSave(send, {
    success: formatMessage({id: 'login.success.send'}),
    tell: () => {
      startWait(WAIT);
      input.current?.focus();
    },
  });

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
