import type {ReactNode} from 'react';
import type {FieldPath, FieldPathByValue, FieldValues} from 'react-hook-form';
import type {AreaLevels} from '@/components/AreaPicker';
import type {DatePickerProps, FieldProps, InputProps, Rules} from '@/components/kit';
import type {AreaLevel} from '@/services/deliveryTo';
import type {EntryKind} from './cleanEntry';

type Common<Name, Value> = {
  /** The form value that the row shows and changes. */
  name: Name;
  label: string;
  rules?: Rules<Value>;
  /** Also told of a change that the form keeps. */
  onChange?: (value: Value) => void;
};
type Row<Values extends FieldValues, Value> = Common<
  FieldPathByValue<Values, Value | null | undefined>,
  Value
>;

export type TextRowOf<Values extends FieldValues> = Row<Values, string> &
  Pick<InputProps, 'placeholder' | 'maxLength' | 'multiline' | 'disabled' | 'suffix'> & {
    /**
     * `number` takes digits alone, `phone` a Chinese number without the country's code, `money` an amount with two
     * decimals, `quantity` with three. All stay text.
     */
    kind?: EntryKind;
  };

export type FormRowOf<Values extends FieldValues> =
  | TextRowOf<Values>
  /** A day, or with the `mode` "datetime" a moment of it, in milliseconds. */
  | (Row<Values, number> & {kind: 'date'; placeholder?: string} & Pick<DatePickerProps, 'mode' | 'minDate'>)
  /** One of a few options, all in view. */
  | (Common<FieldPath<Values>, string | number> & {
      kind: 'choice';
      options: readonly {label: string; value: string | number}[];
    })
  | (Row<Values, boolean> & {kind: 'switch'})
  | (Row<Values, AreaLevel[]> & {kind: 'area'; levels: AreaLevels; placeholder?: string})
  /** The addresses of uploaded pictures. */
  | (Row<Values, string[]> & {kind: 'pictures'; max?: number})
  /** Chosen in a sheet or on another page, which `onPress` opens and which sets the form's value. */
  | (Omit<Common<FieldPath<Values>, never>, 'onChange'> & {
      kind: 'link';
      /** What is chosen, in words. */
      text?: string;
      placeholder?: string;
      onPress: () => void;
    })
  /** Anything else in a row: a text that the form only tells, an element, or a function of the value of `name`. */
  | {
      kind: 'custom';
      label: string;
      name?: FieldPath<Values>;
      // biome-ignore lint/suspicious/noExplicitAny: only the page knows what its own field holds.
      rules?: Rules<any>;
      // biome-ignore lint/suspicious/noExplicitAny: as above.
      children: ReactNode | FieldProps<any>['children'];
    };

export type FormCard<Values extends FieldValues> = {
  title?: string;
  /** What the rows are about, above them. */
  head?: ReactNode;
  /** What isn't asked for now may stand as `false`. Its entry is kept, and not checked. */
  rows: (FormRowOf<Values> | false | null | undefined)[];
};
