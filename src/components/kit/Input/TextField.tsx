import type {ReactNode, Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {Field} from '../Form/Field';
import type {Rules} from '../Form/rules';
import {ResetStyle} from '../scale';
import {theme} from '../theme';
import {FormRow, type FormRowProps} from './FormRow';

export type InputProps = FormRowProps &
  Omit<TextInputProps, 'onChange' | 'value'> & {
    ref?: Ref<TextInput>;
    /** The form value that the field shows and changes. */
    name?: string;
    /** What the form checks before it is sent. */
    rules?: Rules<string>;
    value?: string | number;
    /** Called with the new text on every edit, unless `onChangeText` is given. */
    onChange?: (text: string) => void;
    /** Takes no typing. */
    disabled?: boolean;
    beforeIcon?: ReactNode;
    afterIcon?: ReactNode;
    /** Stands in the row after the field. */
    extra?: ReactNode;
    /** What is wrong with the entry, where the page checks it itself. */
    error?: string;
    /** Keeps the form's message about this field off the page. */
    hideErrorMessage?: boolean;
  };

/** A labelled text field. Inside a `Form` it shows and changes the value of its name. */
export function TextField(props: InputProps) {
  const {
    labelText,
    labelStyle,
    itemProps,
    wrapperProps,
    prefix,
    suffix,
    extra,
    beforeIcon,
    afterIcon,
    ...field
  } = props;
  const {
    name,
    rules,
    value: ownValue,
    error: ownError,
    onChange,
    onChangeText,
    disabled,
    hideErrorMessage,
    ...input
  } = field;
  const {style, ...rest} = input;
  const isRowPressed = itemProps?.onPress !== undefined;
  return (
    <Field<string | number>
      name={name}
      rules={rules as Rules<string | number>}
      value={ownValue}
      onChange={next => (onChangeText ?? onChange)?.(String(next))}
    >
      {({value, onChange: change, error}) => (
        <FormRow
          {...{labelText, labelStyle, itemProps, wrapperProps, prefix, suffix, extra}}
          error={ownError ?? (hideErrorMessage ? undefined : error)}
          spoken={[labelText, value || rest.placeholder].filter(Boolean).join(' ')}
        >
          {beforeIcon}
          <TextInput
            accessibilityLabel={labelText || rest.placeholder}
            allowFontScaling={false}
            placeholderTextColor={theme.colors.font4}
            editable={!disabled}
            // The row speaks for a field that only the row reacts to.
            aria-hidden={isRowPressed}
            tabIndex={isRowPressed ? -1 : undefined}
            {...rest}
            value={value === undefined ? undefined : String(value ?? '')}
            onChangeText={change}
            style={[
              ResetStyle([styles.field, rest.multiline && styles.multiline, style]),
              disabled && !isRowPressed && styles.disabled,
              isRowPressed && styles.untouched,
            ]}
          />
          {afterIcon}
        </FormRow>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  field: {
    // Lets the browser make the field narrower than it likes, so that a button beside it stays on screen.
    minWidth: 0,
    flex: 1,
    minHeight: theme.size.inputHeight,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: theme.size.h5,
    color: theme.colors.font1,
  },
  multiline: {paddingVertical: theme.size.paddingSmall, textAlignVertical: 'top'},
  disabled: {opacity: theme.number.disabledInput},
  untouched: {pointerEvents: 'none'},
});
