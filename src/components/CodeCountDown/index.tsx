import {type ReactNode, useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {useSecondsLeft} from '@/components/CountDown/useSecondsLeft';
import {Input as KitInput, type InputProps as KitInputProps} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {FRAME_GROWTH, type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {
  /** Seconds for which one press locks the button. */
  initialCount?: number;
  /** Asks for the code, on every press that the button takes. */
  beforeGetCode?: () => unknown;
  /** What the button shows: 0 while it can be pressed, else the seconds left. */
  render: (count: number) => ReactNode;
  /** Together with `showState`: the button presses itself. */
  send?: boolean;
  showState?: boolean;
};

/** The button that asks for a verification code and then waits before the next. */
export function CodeCountDown({
  initialCount = 60,
  beforeGetCode,
  render,
  send = false,
  showState = false,
}: Props) {
  const styles = useStyles(createStyles);
  const [count, start] = useSecondsLeft();
  const isLocked = count > 0;

  // Two taps can arrive before the first one has been drawn.
  const locked = useRef(false);
  locked.current = isLocked;
  function press() {
    if (locked.current) return;
    locked.current = true;
    start(initialCount - 1);
    beforeGetCode?.();
  }

  const latestPress = useRef(press);
  latestPress.current = press;
  const pressesItself = useRef(send);
  pressesItself.current = send;
  useEffect(() => {
    if (pressesItself.current && showState) latestPress.current();
  }, [showState]);

  return (
    <Tappable aria-disabled={isLocked} disabled={isLocked} hitSlop={14} onPress={press} fade={0.6}>
      <TextOr maxFontSizeMultiplier={FRAME_GROWTH} style={[styles.text, isLocked && styles.waiting]}>
        {render(count)}
      </TextOr>
    </Tappable>
  );
}

type InputProps = KitInputProps &
  Pick<Props, 'initialCount' | 'beforeGetCode'> & {
    /** What the button shows, in place of its own text. */
    CaptureRender?: Props['render'];
  };

const defaultDisplay = (count: number) =>
  count === 0
    ? formatMessage({id: 'formInfo.yzm.get'})
    : joinTexts(count, formatMessage({id: 'formInfo.yzm.again'}));

/** The field for a verification code, with the button at its end. */
function Input({CaptureRender = defaultDisplay, initialCount, beforeGetCode, ...field}: InputProps) {
  return (
    <KitInput
      placeholder={formatMessage({id: 'formInfo.yzm.ple'})}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      hideErrorMessage
      {...field}
      suffix={
        <CodeCountDown render={CaptureRender} initialCount={initialCount} beforeGetCode={beforeGetCode} />
      }
    />
  );
}

CodeCountDown.Input = Input;

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    // Long texts take a second line and leave the field beside them its room.
    text: {maxWidth: 112, fontSize: 14, textAlign: 'center', color: colors.primary},
    waiting: {color: fonts.black3, fontVariant: ['tabular-nums']},
  });
