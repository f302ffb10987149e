import type {FormField} from '@/api/types/member';

/** The chosen options of a field, in their own order. A choice may come as a text, and the option's value be a number. */
export function optionLabels({fieldEnum, fieldValue}: FormField): string {
  const chosen = [fieldValue].flat().map(String);
  return (fieldEnum ?? [])
    .filter(({value}) => chosen.includes(String(value)))
    .map(({label}) => label)
    .join('');
}
