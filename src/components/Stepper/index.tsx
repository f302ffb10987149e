import {useEffect, useRef, useState} from 'react';
import {Keyboard, type KeyboardEvent, type StyleProp, TextInput, View, type ViewStyle} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {FRAME_GROWTH, science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {roundFractional} from './roundFractional';
import createStyles from './styles';

export {roundFractional};

export type StepperProps = {
  /** The amount that the owner holds; without this property the stepper holds its own. */
  value?: number | string | null;
  min?: number;
  max?: number;
  /** The amount of one press. */
  step?: number;
  disabled?: boolean;
  inputWidth?: number;
  buttonSize?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  /** The new amount, once a burst of changes is over; while the user types, the text as it stands. */
  onChange?: (value: number | string) => void;
  onMinus?: (value: number) => void;
  onPlus?: (value: number) => void;
  /** The amount within its bounds, at once, also while it is being typed: what a form sends if it is sent now. */
  onCount?: (value: number) => void;
  onFocus?: () => void;
  /** The amount that typing came to. */
  onBlur?: (value: number) => void;
  onKeyboardDidShow?: (event: KeyboardEvent) => void;
  onKeyboardDidHide?: () => void;
};

const REPORT_DELAY = 40;
const DECIMALS = 3;

const ownerValue = (props: StepperProps) => ('value' in props ? (props.value ?? 1) : undefined);

/** An amount with a minus and a plus button, which can also be typed. It stays between `min` and `max`. */
export function Stepper(props: StepperProps) {
  const {min = 1, max = Number.POSITIVE_INFINITY, step = 1, disabled = false} = props;
  const {inputWidth = 56, buttonSize = 28, buttonStyle, onKeyboardDidShow, onKeyboardDidHide} = props;
  const styles = useStyles(createStyles);
  const owned = ownerValue(props);
  const [shown, setShown] = useState(owned ?? min);
  // What typing falls back to when it comes to nothing.
  const [settled, setSettled] = useState(Number(owned ?? min));
  const [followed, setFollowed] = useState(owned);
  const [isTyping, setIsTyping] = useState(false);
  /** What a text comes to: a number within the bounds, or the amount before it. */
  function amountOf(text: number | string) {
    const typed = roundFractional(Number.parseFloat(String(text)), DECIMALS);
    return Number.isNaN(typed) ? settled : Math.min(Math.max(typed, min), max);
  }

  if (owned !== followed) {
    setFollowed(owned);
    // An owner who is told the bounded amount gives it back, and the text that is being typed stays.
    const isTyped = isTyping && props.onCount !== undefined && owned === amountOf(shown);
    if (owned !== undefined && owned !== shown && !isTyped) {
      setShown(owned);
      setSettled(Number(owned));
    }
  }

  const latest = useRef(props);
  latest.current = props;
  const reported = useRef<number | string>(min);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  function report(value: number | string) {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => {
      const known = ownerValue(latest.current) ?? reported.current;
      reported.current = value;
      if (value !== known) latest.current.onChange?.(value);
    }, REPORT_DELAY);
  }

  function settle(value: number) {
    setIsTyping(false);
    setSettled(value);
    setShown(value);
    report(value);
    props.onCount?.(value);
  }

  const amount = Number(shown);
  const lower = roundFractional(amount - step, DECIMALS);
  const higher = Math.max(roundFractional(amount + step, DECIMALS), min);
  const canMinus = !disabled && lower >= Math.max(min, 0);
  const canPlus = !disabled && higher <= max;

  function type(text: string) {
    if (text.startsWith('.') || text.indexOf('.') !== text.lastIndexOf('.')) return;
    setIsTyping(true);
    setShown(text);
    report(text);
    props.onCount?.(amountOf(text));
  }

  function leave() {
    const value = amountOf(shown);
    settle(value);
    props.onBlur?.(value);
  }

  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const listens = isFocused || Boolean(onKeyboardDidShow || onKeyboardDidHide);
  useEffect(() => {
    if (!listens) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => latest.current.onKeyboardDidShow?.(event)),
      Keyboard.addListener('keyboardDidHide', () => {
        latest.current.onKeyboardDidHide?.();
        // Android's back key takes the keyboard away and leaves the cursor in the field.
        if (input.current?.isFocused()) input.current.blur();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [listens]);

  const button = (sign: 'minus' | 'plus', isEnabled: boolean, onPress: () => void) => (
    <Tappable
      accessibilityLabel={formatMessage({id: `components.stepper.${sign}`})}
      aria-disabled={!isEnabled}
      disabled={!isEnabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, {width: buttonSize, height: buttonSize}, buttonStyle]}
      fade={0.6}
    >
      <Icons name={sign} size={18} color={isEnabled ? science.fonts.black1 : science.fonts.disabled} />
    </Tappable>
  );

  return (
    <View style={styles.stepper}>
      {button('minus', canMinus, () => {
        settle(lower);
        props.onMinus?.(lower);
      })}
      <TextInput
        ref={input}
        accessibilityLabel={formatMessage({id: 'components.stepper.amount'})}
        editable={!disabled}
        keyboardType="numeric"
        maxFontSizeMultiplier={FRAME_GROWTH}
        selectTextOnFocus
        value={String(shown)}
        onChangeText={type}
        onFocus={() => {
          setIsFocused(true);
          props.onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          leave();
        }}
        style={[styles.input, {width: inputWidth, height: buttonSize}, disabled && styles.disabledInput]}
      />
      {button('plus', canPlus, () => {
        settle(higher);
        props.onPlus?.(higher);
      })}
    </View>
  );
}
