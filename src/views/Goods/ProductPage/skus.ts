import type {CommoditySku, PriceLadder} from '@/api/types/commodity';
import {SKU_KEY_PREFIX, type SpecGroupRecord, type SkuRecord as SpecifiedSku} from '@/components/SkuPopup';
import {multiplyMoney, roundMoney} from '@/services/money';

/** One thing that can be bought, with the quantity that is chosen of it. */
export type SkuRecord = SpecifiedSku & {
  /** Lowest price of its ladder. */
  price: number;
  unitPrice: PriceLadder;
  /** The price in the second unit; 0 without one. */
  aboutPrice: number;
  /** The same SKU on the store's side, for goods of a channel. */
  commodityUnitPriceAndPicId?: number;
  /** The values of its specification, as "红" and "XL". */
  specNames: string[];
};

export const NO_SKU: SkuRecord = {
  skuId: 0,
  price: 0,
  stockNum: 0,
  quantity: 1,
  unitPrice: {},
  aboutPrice: 0,
  specNames: [],
};

type Entries = CommoditySku[] | null | undefined;

const lowestPrice = (ladder: PriceLadder) =>
  Object.values(ladder).reduce<number>((lowest, price) => Math.min(lowest, Number(price)), Infinity);

/** `ignoresStock`: the buyer may want more than there is. */
export function normalizeSpecSkuList(entries: Entries, minOrder = 1, ignoresStock = false): SkuRecord[] {
  if (!Array.isArray(entries)) return [];
  return entries.map(entry => {
    const attributes = entry.attributeAndValueList ?? [];
    const unitPrice = entry.unitPrice ?? {};
    const price = Object.keys(unitPrice).length ? lowestPrice(unitPrice) : 0;
    return {
      skuId: entry.id,
      price,
      stockNum: ignoresStock ? undefined : entry.stockCount,
      quantity: Number(minOrder) || 1,
      unitPrice,
      aboutPrice: roundMoney(multiplyMoney(price, entry.priceRate, 0.01)),
      commodityUnitPriceAndPicId: entry.commodityUnitPriceAndPicId,
      img: entry.commodityPic?.[0],
      specNames: attributes.map(({customerAttributeValue}) => customerAttributeValue?.value ?? ''),
      ...Object.fromEntries(
        attributes.map(({customerAttribute, customerAttributeValue}) => [
          SKU_KEY_PREFIX + customerAttribute?.id,
          customerAttributeValue?.id,
        ]),
      ),
    };
  });
}

/** What there is to choose: each attribute once, with each of its values once, in the order in which they appear. */
export function normalizeSpecGroups(entries: Entries): SpecGroupRecord[] {
  if (!Array.isArray(entries)) return [];
  const groups = new Map<number, {group: SpecGroupRecord; known: Set<number>}>();
  for (const {attributeAndValueList, commodityPic} of entries) {
    for (const {customerAttribute, customerAttributeValue} of attributeAndValueList ?? []) {
      const {id: specId, groupName, name} = customerAttribute ?? {};
      const {id = 0, value = ''} = customerAttributeValue ?? {};
      if (!groups.has(specId)) {
        const group = {
          specId,
          skuKey: `${SKU_KEY_PREFIX}${specId}` as const,
          title: groupName || name,
          items: [],
        };
        groups.set(specId, {group, known: new Set()});
      }
      const {group, known} = groups.get(specId)!;
      if (known.has(id)) continue;
      known.add(id);
      group.items.push({id, name: value, img: commodityPic?.[0] ?? ''});
    }
  }
  return [...groups.values()].map(({group}) => group);
}

/** The SKU that a page begins with: the wanted one, else the cheapest. */
export function firstSku(skus: SkuRecord[], wantedId?: number): SkuRecord | undefined {
  if (wantedId) return skus.find(({skuId}) => skuId === wantedId);
  return skus.reduce<SkuRecord | undefined>(
    (cheapest, sku) => (cheapest && cheapest.price <= sku.price ? cheapest : sku),
    undefined,
  );
}

/** Every picture of the goods once; the main one where its SKUs have none. */
export function picturesOf(entries: Entries, mainPic?: string | null): string[] {
  const pictures = Array.isArray(entries) ? entries.flatMap(({commodityPic}) => commodityPic ?? []) : [];
  return pictures.length || !mainPic ? [...new Set(pictures)] : [mainPic];
}
