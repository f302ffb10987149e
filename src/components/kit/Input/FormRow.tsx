/*
 * Lays out one form row: label, prefix, field, suffix and extra side by side, with the error
 * message below them. The inner row is built first and then either placed as it is or wrapped in
 * one tappable element, depending on whether the row has a press handler. The label's fixed width
 * comes from the form context.
 */
import {type ReactNode, useContext} from 'react';
import {
  View as NativeView,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {FormContext} from '../Form/context';
import {FieldMessage} from '../Form/FieldMessage';
import {Text} from '../Text';
import {theme} from '../theme';
import {View, type ViewProps} from '../View';

export type FormRowProps = {
  labelText?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Properties of the row itself. With `onPress` a tap anywhere on the row is the row's. */
  itemProps?: Omit<PressableProps, 'style' | 'children' | 'onPress'> & {
    style?: StyleProp<ViewStyle>;
    onPress?: () => void;
  };
  /** Properties of the area around the field; its `style` replaces the area's own. */
  wrapperProps?: ViewProps;
  prefix?: ReactNode;
  suffix?: ReactNode;
};

type Props = FormRowProps & {extra?: ReactNode; error?: string; spoken?: string; children?: ReactNode};

/** One row of a form: the label at the left, the field, a line below. */
export function FormRow(props: Props) {
  const {labelText, labelStyle, itemProps, wrapperProps, prefix, suffix, extra, error, spoken, children} =
    props;
  // Outside a form there is no context, so the label takes its natural width; only the fixedLabel
  // layout sets it to 88.
  const isFixed = useContext(FormContext)?.labelLayout === 'fixedLabel';
  const {style, onPress, ...rowProps} = itemProps ?? {};
  const row = (
    <NativeView style={styles.row}>
      {labelText ? (
        <Text style={[styles.label, isFixed && styles.fixed, labelStyle]}>{labelText}</Text>
      ) : null}
      <View style={styles.area} {...wrapperProps}>
        {decoration(prefix)}
        {children}
        {decoration(suffix)}
      </View>
      {decoration(extra)}
    </NativeView>
  );
  // The remaining row properties go to the element that takes the tap, or to the outer view when
  // there is none. In the tappable case they follow the spoken text, so a label among them
  // replaces it. The message stays outside the tappable part.
  return (
    <NativeView {...(onPress ? undefined : (rowProps as object))} style={[styles.item, style]}>
      {onPress ? (
        <Tappable accessibilityLabel={spoken} {...rowProps} onPress={() => onPress()} fade={0.6}>
          {row}
        </Tappable>
      ) : (
        row
      )}
      <FieldMessage>{error}</FieldMessage>
    </NativeView>
  );
}

/**
 * React Native refuses bare text inside a view, so strings and numbers are wrapped; elements and
 * empty values pass through unchanged.
 */
const decoration = (part: ReactNode) =>
  typeof part === 'string' || typeof part === 'number' ? <Text style={styles.decoration}>{part}</Text> : part;

const styles = StyleSheet.create({
  item: {borderBottomWidth: theme.list.borderWidth, borderBottomColor: theme.list.borderColor},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: theme.list.minHeight},
  label: {fontSize: theme.size.h5, color: theme.colors.labelText, marginRight: theme.size.marginMiddle},
  fixed: {width: 88},
  decoration: {fontSize: theme.size.h5, color: theme.colors.labelText},
  area: {flex: 1, alignItems: 'center', gap: theme.size.marginSmall},
});
