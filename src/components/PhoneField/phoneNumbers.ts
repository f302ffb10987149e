import type {PhoneNumber} from '@/api/types/member';
import {formatMessage, type TextId} from '@/services/text';

/** A phone number as it is typed, with how many digits numbers of its country have. */
export type TypedNumber = PhoneNumber & {phoneLength: number};

export const NO_NUMBER: TypedNumber = {countryCode: '+86', phone: '', phoneLength: 11};

/**
 * The digits of what was typed, pasted or filled in by the phone, without the country's code, which stands before the
 * field.
 */
export function digitsOf(text: string, {countryCode, phoneLength}: TypedNumber): string {
  const digits = text.replace(/\D/g, '');
  const code = countryCode.replace(/\D/g, '');
  const isCode = (start: string) => digits.startsWith(start) && digits.length === start.length + phoneLength;
  const before = text.trim().startsWith(countryCode) ? code : ([code, `00${code}`].find(isCode) ?? '');
  return digits.slice(before.length, before.length + phoneLength);
}

/** What is wrong with a number, if anything is. */
export function phoneFault({phone, phoneLength}: TypedNumber, whenEmpty: TextId): string | undefined {
  if (!phone) return formatMessage({id: whenEmpty});
  if (phone.length === phoneLength) return undefined;
  return formatMessage({id: 'login.phone.wrongLength', length: phoneLength});
}
