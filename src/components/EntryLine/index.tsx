import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Input, type InputProps} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';

export type EntryLineProps = Omit<InputProps, 'itemProps' | 'wrapperProps' | 'style'> & {
  /** Hides what is typed, until the eye at the line's end is tapped. */
  isSecret?: boolean;
};

/** One line of an account form: large enough for a thumb, and what is wrong with the entry right below it. */
export function EntryLine({isSecret = false, ...input}: EntryLineProps) {
  const styles = useStyles(createStyles);
  const [isFocused, setIsFocused] = useState(false);
  const Field = isSecret ? Input.Password : Input;
  return (
    <Field
      allowFontScaling
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      onFocus={event => {
        setIsFocused(true);
        input.onFocus?.(event);
      }}
      onBlur={event => {
        setIsFocused(false);
        input.onBlur?.(event);
      }}
      itemProps={{style: styles.item}}
      wrapperProps={{style: [styles.line, isFocused && styles.focused, input.error && styles.faulty]}}
      style={styles.input}
    />
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    item: {borderBottomWidth: 0},
    line: {
      flex: 1,
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 52,
      borderBottomWidth: 1,
      borderBottomColor: '#E4E7ED',
    },
    focused: {borderBottomColor: colors.primary},
    faulty: {borderBottomColor: colors.fault},
    input: {fontSize: 16, minHeight: 50, minWidth: 0},
  });
