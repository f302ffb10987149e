import {createContext, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {useHeld} from '@/services/useHeld';

export type ButtonSize = 'middle' | 'small';
/** "dark" stands on light grounds, "light" on coloured ones. */
export type ButtonTheme = 'dark' | 'light';

type Link = {
  value: unknown;
  /** The group's change call; outside a group there is none. */
  toggleChange?: (value: unknown) => void;
  disabled: boolean;
  size?: number;
  buttonSize?: ButtonSize;
  theme?: ButtonTheme;
};

export const RadioContext = createContext<Link>({
  value: '',
  disabled: false,
  size: 22,
  buttonSize: 'middle',
  theme: 'dark',
});

type Props<Value> = {
  /** With this property the owner holds the choice, and the group only asks for a change. */
  value?: Value;
  defaultValue?: Value;
  onChange?: (value: Value) => void;
  disabled?: boolean;
  size?: number;
  buttonSize?: ButtonSize;
  theme?: ButtonTheme;
  /** "radio.button" draws the strip that `Radio.Button` stands in. */
  type?: 'radio.button';
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds the one chosen value of the radio buttons anywhere below it. */
export function RadioGroup<Value>(props: Props<Value>) {
  const styles = useStyles(createStyles);
  const {onChange, disabled = false, size, buttonSize, theme = 'dark', type, customStyle, children} = props;
  const [value, hold] = useHeld(props, 'value', props.defaultValue);

  function toggleChange(next: Value) {
    if (next === value) return;
    hold(next);
    onChange?.(next);
  }
  const link = {value, toggleChange: toggleChange as Link['toggleChange'], disabled, size, buttonSize, theme};
  return (
    <RadioContext value={link}>
      <View
        accessibilityRole="radiogroup"
        style={[styles.row, type && styles.strip, type && theme === 'dark' && styles.darkStrip, customStyle]}
      >
        {children}
      </View>
    </RadioContext>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row'},
    strip: {borderRadius: 8, overflow: 'hidden'},
    darkStrip: {padding: 2, backgroundColor: colors.field},
  });
