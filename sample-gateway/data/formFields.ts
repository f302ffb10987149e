import type {FormField} from '../../src/api/types/member';

/** A field of a form that the app draws as it comes. Kinds may be newer than the app. */
export const field = (
  fieldName: string,
  fieldLocalName: string,
  fieldType: FormField['fieldType'] | 'slider',
  more: Partial<FormField> = {},
): FormField => ({
  fieldName,
  fieldLocalName,
  fieldCNName: fieldLocalName,
  fieldType: fieldType as FormField['fieldType'],
  fieldLength: 50,
  ...more,
});

/** Options by their labels, with the numbers from 1 as their values. */
export const options = (...labels: string[]) => labels.map((label, index) => ({label, value: index + 1}));
