import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import {onNativeDriver} from '@/components/nativeDriver';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** Until the window of a dialog has the phone's attention, in milliseconds. Before that no keyboard opens for it. */
const UNTIL_OPEN = 300;

export type CodeInputHandle = {focus(): void; blur(): void; isFocused(): boolean};

type Props = {
  ref?: Ref<CodeInputHandle>;
  /** How many digits the code has. */
  maxLength?: number;
  /** Called with the full code, and with a call that empties the boxes. */
  onFinish?: (code: string, clear: () => void) => void;
  /** The enter key. */
  onSubmit?: () => void;
  autoFocus?: boolean;
  /** Shows dots in place of the digits. */
  isEncrypt?: boolean;
  disabled?: boolean;
  boxStyle?: StyleProp<ViewStyle>;
  /** Laid over `boxStyle` for the box that the next digit goes to. */
  boxStyleActive?: StyleProp<ViewStyle>;
  cursorStyle?: StyleProp<ViewStyle>;
};

/** A code of digits, each in a box of its own: codes from text messages, and pay passwords. */
export function CodeInput({
  ref,
  maxLength = 6,
  onFinish,
  onSubmit,
  autoFocus = false,
  isEncrypt = false,
  disabled = false,
  boxStyle,
  boxStyleActive,
  cursorStyle,
}: Props) {
  const styles = useStyles(createStyles);
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), UNTIL_OPEN);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  function change(next: string) {
    // A field that can't be edited would lose the keyboard.
    if (disabled || !/^\d*$/.test(next) || next.length > maxLength) return;
    setCode(next);
    if (next.length === maxLength) onFinish?.(next, () => setCode(''));
  }

  const boxes = Array.from({length: maxLength}, (_, index) => ({index, digit: code[index]}));
  return (
    <View>
      <View aria-hidden style={styles.row}>
        {boxes.map(({index, digit}) => {
          const isActive = index === code.length;
          return (
            <View key={index} style={[styles.box, boxStyle, isActive && [styles.active, boxStyleActive]]}>
              {digit !== undefined &&
                (isEncrypt ? <View style={styles.dot} /> : <Text style={styles.digit}>{digit}</Text>)}
              {isActive && <Cursor style={[styles.cursor, cursorStyle]} />}
            </View>
          );
        })}
      </View>
      <TextInput
        ref={input}
        accessibilityLabel={formatMessage({id: isEncrypt ? 'formInfo.password.plePay' : 'formInfo.yzm.ple'})}
        value={code}
        onChangeText={change}
        onSubmitEditing={onSubmit}
        submitBehavior="submit"
        keyboardType="number-pad"
        autoComplete={isEncrypt ? 'off' : 'one-time-code'}
        secureTextEntry={isEncrypt}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

function Cursor({style}: {style: StyleProp<ViewStyle>}) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const blinking = Animated.loop(
      Animated.timing(opacity, {
        toValue: 0.4,
        duration: 3000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: onNativeDriver,
      }),
    );
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[style, {opacity}]} />;
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: 16},
    box: {
      flex: 1,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomWidth: 1,
      borderBottomColor: fonts.black4,
    },
    active: {borderBottomColor: fonts.black1},
    digit: {fontSize: 22, fontWeight: '600', color: fonts.black1},
    dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: fonts.black1},
    cursor: {width: 2, height: 22, borderRadius: 1, backgroundColor: colors.primary},
    // Lies over the boxes, unseen, and takes their taps: the phone opens the keyboard and pastes as in any field. At 0
    // it would count as hidden for those who listen to their phone.
    input: {position: 'absolute', inset: 0, opacity: 0.01},
  });
