/** Reads "69.9元任选3件": first the price, last the count. A text without both is no rule, and nothing can be chosen. */
export function combinationRule(text: unknown): {price: number; count: number} {
  const numbers = String(text ?? '').match(/\d+(\.\d+)?/g) ?? [];
  if (numbers.length < 2) return {price: 0, count: 0};
  return {price: Number(numbers[0]), count: Math.floor(Number(numbers.at(-1)))};
}
