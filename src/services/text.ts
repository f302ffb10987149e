import type {TextId, TranslationTable} from '@/locales/types';

export type {TextId};

/** What a lookup is given: the id, and one field for each placeholder of its text. */
export type TextDescriptor = {
  id: TextId;
  /** Stands in for an id that the table lacks. */
  defaultMessage?: string;
  defaultValue?: string;
  interpolation?: {escapeValue: boolean};
  [placeholder: string]: unknown;
};

// Written as plain comparisons with the build setting, so that the bundler leaves the other languages out.
function loadTable(): TranslationTable {
  if (process.env.LANGUAGE === 'en-US') return require('@/locales/en-US').default;
  if (process.env.LANGUAGE === 'ko-KR') return require('@/locales/ko-KR').default;
  return require('@/locales/zh-CN').default;
}

const table: Record<string, string | undefined> = loadTable();

/** An English word that goes by the number before it: "{{hour|hours}}". */
const FORMS = /(\d[\d,.]*)([^\d{}]*){{([^|}]*)\|([^}]*)}}/g;
const inflect = (text: string) =>
  text.replace(FORMS, (_, count, between, one, many) => `${count}${between}${count === '1' ? one : many}`);

/** A field, or one of the words behind it that goes by its number: "{{month:January|February|…}}", "{{goesBy:pc|pcs}}". */
const FIELD = /{{(\w+)(?::([^}]*))?}}/g;
function fill(field: unknown, words?: string) {
  if (words === undefined) return String(field ?? '');
  const forms = words.split('|');
  return forms[Number(field) - 1] ?? forms[forms.length - 1];
}

/** The text of an id in the app's language, each `{{name}}` replaced by the field of that name, or by nothing. */
export function formatMessage(descriptor: TextDescriptor): string {
  const text = table[descriptor.id];
  if (text === undefined) return descriptor.defaultMessage ?? descriptor.defaultValue ?? descriptor.id;
  if (!text.includes('{{')) return text;
  return inflect(text.replace(FIELD, (_, name, words) => fill(descriptor[name], words)));
}

/**
 * Where two words meet, a word and a number, an amount or a bracket, or a colon and what it announces.
 * Korean units follow their number at once ("59초 전"), as brackets follow a Korean word.
 */
const SEAM = /^(?:[A-Za-z:][A-Za-z0-9$]|[A-Za-z0-9]\(|[0-9][A-Za-z{]|[가-힣:][가-힣A-Za-z0-9₩])$/;

/** Texts and numbers side by side. Chinese writes them without a blank ("59秒前"), English and Korean with one. */
export function joinTexts(...parts: (string | number | null | undefined)[]): string {
  const joined = parts.reduce<string>((text, part) => {
    const next = String(part ?? '');
    return SEAM.test(text.slice(-1) + next.slice(0, 1)) ? `${text} ${next}` : text + next;
  }, '');
  return inflect(joined);
}

/** A unit behind its number: "3 件", "3 pcs". Korean writes no blank there: "3개". */
export const asUnit = (unit: string) => (process.env.LANGUAGE === 'ko-KR' ? unit : ` ${unit}`);

/** The label of a count: "数量(台)". Goods may have no unit. */
export const perUnit = (label: string, unit: string | null | undefined) =>
  unit ? joinTexts(label, `(${unit})`) : label;

/** A label made of pieces. In English it begins large and goes on small, however the pieces are written. */
export function labelOf(...ids: TextId[]): string {
  const label = joinTexts(...ids.map(id => inMidSentence(formatMessage({id}))));
  return label.slice(0, 1).toUpperCase() + label.slice(1);
}

/** What is done with a thing: "修改地址", "Edit address". Korean names the thing first: "주소 수정". */
export const actionOn = (action: TextId, thing: string) =>
  formatMessage({
    id: 'common.actionOn',
    action: formatMessage({id: action}).trim(),
    thing: inMidSentence(thing),
  });

/** A text that asks, with its mark: not every text has one. */
export function questionOf(id: TextId) {
  const text = formatMessage({id});
  return /[?？]$/.test(text) ? text : text + formatMessage({id: 'common.questionMark'});
}

/** A label that announces what stands behind it: "金额：", "Amount: ". */
export const withColon = (label: string) => label.trim() + formatMessage({id: 'common.colon'});

/** A label as it reads within a sentence. */
export const inMidSentence = (text: string) =>
  text.trim().replace(/^[A-Z](?=[a-z])/, letter => letter.toLowerCase());
