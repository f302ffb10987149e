/** What an entry has to be like. Each rule says what to tell the user when it isn't. */
export type Rules<Value> = {
  /** Something has to be entered; blanks alone are nothing. */
  required?: string;
  /** The entry has this shape. An empty one passes. */
  pattern?: {value: RegExp; message: string};
  /** Whatever else is wrong with the value, also beside the form's other `values`. */
  // biome-ignore lint/suspicious/noExplicitAny: each form has values of its own.
  validate?: (value: Value, values: any) => string | undefined;
};

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === false ||
  (typeof value === 'string' && value.trim() === '') ||
  (Array.isArray(value) && value.length === 0);

/** The first thing that is wrong with a value. */
export function faultOf<Value>({required, pattern, validate}: Rules<Value>, value: Value, values: unknown) {
  if (required !== undefined && isEmpty(value)) return required;
  if (pattern && !isEmpty(value) && !pattern.value.test(String(value))) return pattern.message;
  // An empty text is no fault.
  return validate?.(value, values) || undefined;
}
