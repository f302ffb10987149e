import {type ReactNode, useMemo} from 'react';
import type {Control, FieldValues, UseFormReturn} from 'react-hook-form';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {FormContext, type LabelLayout} from './context';

export type FormProps<Values extends FieldValues> = {
  /** The page's form state, made with `useForm`. */
  formActions: UseFormReturn<Values>;
  /** Labels beside their fields, or in a column of one width. */
  labelLayout?: LabelLayout;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Binds the fields within, at any depth, to the values of their names. */
export function Form<Values extends FieldValues>(props: FormProps<Values>) {
  const {formActions, labelLayout = 'inlineLabel', style, children} = props;
  const control = formActions.control as unknown as Control;
  const form = useMemo(() => ({control, labelLayout}), [control, labelLayout]);
  return (
    <FormContext value={form}>
      <View style={style}>{children}</View>
    </FormContext>
  );
}
