import {digitsOf, NO_NUMBER} from '@/components/PhoneField/phoneNumbers';

export type EntryKind = 'text' | 'phone' | 'number' | 'money' | 'quantity';

/** What a field keeps of a text that was typed or pasted into it. */
export function cleanEntry(kind: EntryKind, text: string) {
  if (kind === 'text') return text;
  if (kind === 'phone') return digitsOf(text, NO_NUMBER);
  if (kind === 'number') return text.replace(/\D/g, '');
  // Chinese keyboards type a full stop of their own.
  const amount = text.replace(/。/g, '.').replace(/[^\d.]/g, '');
  const shape = kind === 'money' ? /^\d*(\.\d{0,2})?/ : /^\d*(\.\d{0,3})?/;
  return shape.exec(amount)?.[0] ?? '';
}
