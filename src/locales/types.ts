import type zhCN from './zh-CN';

/**
 * The id of a text. The Chinese table says which ids there are: a misspelt id does not compile.
 */
export type TextId = keyof typeof zhCN;

/**
 * The texts of one language. A language that lacks a text does not compile.
 *
 * Each dictionary of another language names the Chinese one as its model, so that a missing
 * or left-over id shows in the file where it belongs:
 *
 *   import type {search as model} from '../zh-CN/search';
 *
 *   export const search: Record<keyof typeof model, string> = {…};
 */
export type TranslationTable = Record<TextId, string>;
