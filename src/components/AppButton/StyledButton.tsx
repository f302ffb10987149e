import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {LoadingIcon} from '@/components/LoadingIcon';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {FRAME_GROWTH, type Theme, useStyles} from '@/components/theme';

export type AppButtonProps<Type extends string> = {
  type?: Type;
  size?: 'small' | 'large';
  /** Fully rounded ends. */
  round?: boolean;
  /** White, with the type's colour in border and label. */
  plain?: boolean;
  /** As wide as its surroundings. */
  block?: boolean;
  /** A longer label goes on over so many lines, one unless told. */
  lines?: number;
  /** Shows that something is under way and takes no press. */
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  customStyle?: StyleProp<ViewStyle>;
  /** Of the room that the button fills from side to side, for example its share of a row. */
  roomStyle?: StyleProp<ViewStyle>;
  /** What the button does, for people who listen to their phone, when its content is no text. */
  accessibilityLabel?: string;
  children?: ReactNode;
};

type Look = Record<string, ViewStyle | TextStyle>;

/** A button in the looks that a style factory names: "button-primary", "button-small-text", "button__plain", … */
export function StyledButton<Type extends string>({
  look,
  type,
  size,
  round = false,
  plain = false,
  block = false,
  lines = 1,
  loading = false,
  disabled = false,
  onPress,
  customStyle,
  roomStyle,
  accessibilityLabel,
  children,
}: AppButtonProps<Type> & {look: (theme: Theme) => Look}) {
  const styles = useStyles(look);
  const textStyle = StyleSheet.flatten<TextStyle>([
    styles['button-text'],
    type && styles[`button-${type}-text`],
    size && styles[`button-${size}-text`],
    plain && styles[`button-${type}-text__plain`],
    disabled && styles['button-text__disabled'],
  ]);
  return (
    <View style={[block && styles['button-wrap__block'], roomStyle]}>
      <Tappable
        accessibilityLabel={accessibilityLabel}
        aria-disabled={disabled}
        aria-busy={loading}
        disabled={disabled || loading}
        // A small button is as high as its label needs, the area that takes a finger is not.
        hitSlop={size === 'small' ? {top: 8, bottom: 8} : undefined}
        onPress={() => onPress?.()}
        style={[
          styles.button,
          type && styles[`button-${type}`],
          size && styles[`button-${size}`],
          plain && styles.button__plain,
          round && styles.button__round,
          block && styles.button__block,
          disabled && styles.button__disabled,
          customStyle,
        ]}
      >
        {loading && <LoadingIcon color={String(textStyle.color)} customStyle={{marginRight: 8}} />}
        <TextOr
          numberOfLines={lines}
          maxFontSizeMultiplier={FRAME_GROWTH}
          style={[textStyle, {flexShrink: 1, textAlign: 'center'}]}
        >
          {children}
        </TextOr>
      </Tappable>
    </View>
  );
}
