import type {FormAnswer, FormAnswers, FormArea, FormField, FormFieldGroup} from '@/api/types/member';

/** Pictures are called by either name. */
const isPicture = ({fieldType}: FormField) => fieldType === 'upload' || fieldType === 'file';

/** An area in the form: as it was stored, or as it was chosen, then with its names. */
export type HeldArea = FormArea & {names?: string};

/** A stored choice as the option that it stands for: it may come as a text, and the option's value be a number. */
const optionOf = ({fieldEnum}: FormField, choice: unknown) =>
  fieldEnum?.find(({value}) => String(value) === String(choice))?.value ?? choice;

/** What a field begins with. */
function firstAnswer(field: FormField): unknown {
  const {fieldType, fieldValue} = field;
  if (isPicture(field)) return fieldValue ? String(fieldValue).split(',') : [];
  if (fieldType === 'list') return Array.isArray(fieldValue) && fieldValue.length ? fieldValue : [{}];
  if (Array.isArray(fieldValue)) return fieldValue.map(choice => optionOf(field, choice));
  return optionOf(field, fieldValue ?? '');
}

const fieldsOf = (groups: FormFieldGroup[]) => groups.flatMap(({elements}) => elements ?? []);

/** The start values of the form, by the names of its fields. */
export const firstAnswers = (groups: FormFieldGroup[]): Record<string, unknown> =>
  Object.fromEntries(fieldsOf(groups).map(field => [field.fieldName, firstAnswer(field)]));

function sentAnswer(field: FormField, value: unknown): FormAnswer {
  if (isPicture(field)) return (value as string[]).join(',');
  if (field.fieldType !== 'area') return value as FormAnswer;
  const {names: _, ...area} = {...(value as HeldArea)};
  return area;
}

/** What the gateway is sent, by the names of the fields. */
export const answersOf = (groups: FormFieldGroup[], values: Record<string, unknown>): FormAnswers =>
  Object.fromEntries(
    fieldsOf(groups).map(field => [field.fieldName, sentAnswer(field, values[field.fieldName])]),
  );
