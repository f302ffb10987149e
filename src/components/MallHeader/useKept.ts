import {useState} from 'react';

/**
 * What a template last had in one place. When it loads again without it, the earlier value stays; another template
 * starts with its own.
 */
export function useKept<Value>(value: Value | undefined, templateId: number | undefined): Value | undefined {
  const [kept, setKept] = useState({value, templateId});
  const isOther = Boolean(templateId) && templateId !== kept.templateId;
  if (!isOther && (value === undefined || value === kept.value)) return kept.value;
  setKept({value, templateId: templateId ?? kept.templateId});
  return value;
}
