import type {SkuRecord, SpecGroupRecord, ValueId} from './types';

/** Chosen value ids by the key of their group. */
export type Choice = Record<string, ValueId | undefined>;

type Groups = Pick<SpecGroupRecord, 'skuKey'>[];

export const choiceOf = (sku: SkuRecord, groups: Groups): Choice =>
  sku.skuId ? Object.fromEntries(groups.map(({skuKey}) => [skuKey, sku[skuKey]])) : {};

/** The first group that has no value yet. */
export const firstOpenGroup = <Group extends Groups[number]>(choice: Choice, groups: Group[]) =>
  groups.find(({skuKey}) => !choice[skuKey]);

const fits = (sku: SkuRecord, choice: Choice) =>
  Object.entries(choice).every(([key, id]) => !id || sku[key as keyof SkuRecord] === id);

/** The SKU that a complete choice stands for. */
export function findSku<Sku extends SkuRecord>(choice: Choice, groups: Groups, skus: Sku[]): Sku | undefined {
  return firstOpenGroup(choice, groups) ? undefined : skus.find(sku => fits(sku, choice));
}

/**
 * The choice after a tap on a value. When every group has one and they can't be had together, the tapped value stays
 * and those that don't go with it are chosen anew: each SKU can be reached from each other one. Where only one value is
 * left to choose, it is chosen.
 */
export function choose(choice: Choice, key: string, id: ValueId, groups: Groups, skus: SkuRecord[]): Choice {
  const wanted = {...choice, [key]: id};
  if (firstOpenGroup(wanted, groups) || findSku(wanted, groups, skus)) return wanted;
  let kept: Choice = {[key]: id};
  for (const {skuKey} of groups) {
    const more = {...kept, [skuKey]: wanted[skuKey]};
    if (skus.some(sku => fits(sku, more))) kept = more;
  }
  for (const {skuKey} of groups) {
    const [only, ...others] = new Set(skus.filter(sku => fits(sku, kept)).map(sku => sku[skuKey]));
    if (!others.length) kept = {...kept, [skuKey]: only};
  }
  return kept;
}
