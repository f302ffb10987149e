import type {FormField} from '@/api/types/member';

/** The chosen options of a field, in their own order. */
export function optionLabels({fieldEnum, fieldValue}: FormField): string {
  const chosen: unknown[] = Array.isArray(fieldValue) ? fieldValue : [fieldValue];
  return (fieldEnum ?? [])
    .filter(({value}) => chosen.includes(value))
    .map(({label}) => label)
    .join('');
}
