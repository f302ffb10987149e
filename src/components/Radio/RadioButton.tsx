import {isValidElement, type ReactNode, useContext} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type ButtonSize, type ButtonTheme, RadioContext} from './RadioGroup';

type Props = {
  value: unknown;
  size?: ButtonSize;
  disabled?: boolean;
  theme?: ButtonTheme;
  children?: ReactNode;
};

/** One choice of a group as a button in a strip. */
export function RadioButton({value, size = 'middle', disabled = false, theme = 'dark', children}: Props) {
  const styles = useStyles(createStyles);
  const group = useContext(RadioContext);
  const isChosen = value === group.value;
  const isDisabled = disabled || group.disabled;
  const look = looks[group.theme ?? theme];
  return (
    <Tappable
      accessibilityRole="radio"
      aria-checked={isChosen}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      hitSlop={{top: 8, bottom: 8, left: 2, right: 2}}
      onPress={() => group.toggleChange?.(value)}
      style={[
        styles.button,
        styles[group.buttonSize ?? size],
        isChosen ? look.chosen : look.button,
        isDisabled && (isChosen ? styles.disabledChosen : styles.disabled),
      ]}
    >
      {isValidElement(children) ? (
        children
      ) : (
        <Text
          numberOfLines={1}
          style={[styles.label, isChosen ? look.chosenLabel : look.label, isDisabled && styles.disabledLabel]}
        >
          {children}
        </Text>
      )}
    </Tappable>
  );
}

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    button: {alignItems: 'center', marginVertical: 1, marginHorizontal: 2, borderRadius: 8},
    middle: {minWidth: 60, paddingHorizontal: 10, paddingVertical: paddings['padding-xs']},
    small: {paddingHorizontal: paddings['padding-s'], paddingVertical: paddings['padding-xxs']},
    label: {fontSize: 12, fontWeight: '600'},
    disabled: {backgroundColor: '#F5F5F5'},
    disabledChosen: {backgroundColor: '#E6E6E6'},
    disabledLabel: {color: fonts.disabled},
  });

const looks = {
  dark: StyleSheet.create({
    button: {backgroundColor: science.colors.field},
    label: {color: science.fonts.black2},
    chosen: {backgroundColor: '#EDEEEF'},
    chosenLabel: {color: science.fonts.black1},
  }),
  light: StyleSheet.create({
    button: {backgroundColor: 'rgba(0, 0, 0, 0.1)'},
    label: {color: 'rgba(255, 255, 255, 0.6)'},
    chosen: {borderRadius: 4, backgroundColor: science.colors.background},
    chosenLabel: {color: science.colors.primary},
  }),
};
