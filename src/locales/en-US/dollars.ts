/** A placeholder that takes an amount, with the currency sign before it. */
export const dollars = (placeholder: string) => `\${{${placeholder}}}`;
