import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';

/** A text of which another, its id with ".enter", asks for the entry. */
type EntryText = {[Id in TextId]: `${Id}.enter` extends TextId ? Id : never}[TextId];

/** The label of a row to type in, and the text that stands in it while it is empty. */
export const entryTexts = (id: EntryText) => ({
  label: formatMessage({id}),
  placeholder: formatMessage({id: `${id}.enter` as TextId}),
});

/** A row that only tells. */
export const fixedRow = (label: TextId, text: TextId) => ({
  kind: 'custom' as const,
  label: formatMessage({id: label}),
  children: formatMessage({id: text}),
});

/** Has a code sent to a phone that opens an account or gets bound to one. */
export function sendCode(phone: string): Promise<ApiReply> | undefined {
  if (phone) return PublicApi.postPayAllInPaySendVerificationCode({phone, verificationCodeType: 9});
  Toast.show(formatMessage({id: 'eAccount.phone.enter'}));
}

/** Says what has to be filled in first, in the order of `wanted`. */
export function isMissing<Values extends object>(values: Values, wanted: [keyof Values, TextId][]): boolean {
  const missing = wanted.find(([name]) => !values[name]);
  if (missing) Toast.show(formatMessage({id: missing[1]}));
  return missing !== undefined;
}
