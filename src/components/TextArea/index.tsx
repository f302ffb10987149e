import {type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = Pick<TextInputProps, 'autoFocus' | 'maxLength' | 'accessibilityLabel'> & {
  /** Stands in the field until something is typed, and names it. */
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  /** Above all its height; what is longer scrolls within it. */
  style?: StyleProp<TextStyle>;
};

/** A field for several lines in a member's own words: a reason, an opinion. */
export function TextArea({placeholder, value, onChange, style, ...rest}: Props) {
  const styles = useStyles(createStyles);
  return (
    <TextInput
      multiline
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={science.fonts.black4}
      value={value}
      onChangeText={onChange}
      style={[styles.field, style]}
      {...rest}
    />
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    field: {
      height: 200,
      padding: paddings['padding-s'],
      borderRadius: 8,
      fontSize: 14,
      lineHeight: 20,
      textAlignVertical: 'top',
      color: fonts.black1,
      backgroundColor: colors.field,
    },
  });
