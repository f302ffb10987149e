import {StyleSheet, Text} from 'react-native';
import {useSecondsLeft} from '@/components/CountDown/useSecondsLeft';
import {FrameText} from '@/components/FrameText';
import {Spinner} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

/** Seconds before another code can be asked for. */
const WAIT = 60;

export type CodeButtonProps = {
  /** Has the gateway send a code; gives nothing when the form doesn't say yet where to. */
  // biome-ignore lint/suspicious/noConfusingVoidType: lets it end with `return blame(…)`.
  send: () => Promise<ApiReply> | undefined | void;
  onSent?: () => void;
};

/** Asks for the code that belongs into the field before it. The next can be asked for a minute later. */
export function CodeButton({send, onSent}: CodeButtonProps) {
  const styles = useStyles(createStyles);
  const [secondsLeft, startWait] = useSecondsLeft();
  const [ask, isAsking] = useSave(send, {
    success: formatMessage({id: 'login.success.send'}),
    tell: () => {
      startWait(WAIT);
      onSent?.();
    },
  });

  if (isAsking) return <Spinner size="small" />;
  if (secondsLeft > 0) {
    // From "59s" to "00s", each for a second.
    return <Text style={styles.waiting}>{String(secondsLeft - 1).padStart(2, '0')}s</Text>;
  }
  return (
    <Tappable hitSlop={12} onPress={ask}>
      <FrameText style={styles.ask}>{formatMessage({id: 'login.codePle.get'})}</FrameText>
    </Tappable>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    // Some languages need a second line.
    ask: {maxWidth: 112, fontSize: 14, lineHeight: 18, textAlign: 'right', color: colors.primary},
    waiting: {fontSize: 14, color: fonts.black3, fontVariant: ['tabular-nums']},
  });
