import {useEffect, useRef, useState} from 'react';
import {type Choice, choiceOf, choose, findSku, firstOpenGroup} from './choice';
import type {SkuProduct, SkuRecord, SpecGroupRecord, SpecKey, ValueId} from './types';

export type SkuChoiceProps<Sku extends SkuRecord> = {
  visible: boolean;
  productInfo: SkuProduct;
  groups: SpecGroupRecord[];
  skuList: Sku[];
  /** The chosen SKU. Once the property is there, the popup shows what its page passes; else it keeps the choice. */
  value?: Sku | null;
  /** A tap has chosen this SKU. */
  onChange?: (sku: Sku) => void;
  onStepperChange?: (quantity: number) => void;
};

const NO_SKU = {skuId: 0, price: 0, stockNum: 0, quantity: 1, specNames: []};

/** What the buyer has chosen so far, and the SKU that it stands for. */
export function useSkuChoice<Sku extends SkuRecord>(props: SkuChoiceProps<Sku>) {
  const {visible, productInfo, groups, skuList, onChange, onStepperChange} = props;
  const isControlled = 'value' in props;
  const [own, setOwn] = useState<Sku>();
  const sku = (isControlled ? props.value : own) ?? (NO_SKU as unknown as Sku);

  /** A choice that no SKU stands for yet. The page behind the popup still shows the SKU that it began from. */
  const [draft, setDraft] = useState<{from: number; choice: Choice}>();
  const isOver = draft && (draft.from !== sku.skuId || (isControlled && !visible));
  if (isOver) setDraft(undefined);
  const choice = draft?.choice ?? choiceOf(sku, groups);

  function changeQuantity(quantity: number) {
    if (!isControlled) setOwn({...sku, quantity});
    onStepperChange?.(quantity);
  }

  // A SKU comes with the least quantity. What the buyer has set by hand is kept, as far as the stock goes; the page
  // is told once it has taken over the SKU, as prices may follow the quantity.
  const setByHand = useRef<number>(undefined);
  const tapped = useRef<number>(undefined);
  const carryQuantity = useRef<() => void>(undefined);
  carryQuantity.current = () => {
    if (!setByHand.current || tapped.current !== sku.skuId || sku.disabled) return;
    const least = Math.max(setByHand.current, productInfo.minOrder || 1);
    const quantity = Math.min(least, sku.stockNum ?? least);
    if (quantity && quantity !== sku.quantity) changeQuantity(quantity);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs for each new SKU, with what holds then
  useEffect(() => carryQuantity.current?.(), [sku.skuId]);

  /** Gives the first group that has lost its value to the tapped one. */
  function chooseValue(key: SpecKey, id: ValueId | undefined): SpecGroupRecord | undefined {
    if (!id) {
      // A page that holds the choice always holds a whole SKU.
      if (!isControlled) setDraft({from: sku.skuId, choice: {...choice, [key]: undefined}});
      return;
    }
    const next = choose(choice, key, id, groups, skuList);
    const found = findSku(next, groups, skuList);
    setDraft(found ? undefined : {from: sku.skuId, choice: next});
    if (!found) return groups.find(({skuKey}) => choice[skuKey] && !next[skuKey]);
    tapped.current = found.skuId;
    if (!isControlled) setOwn(found);
    onChange?.(found);
  }

  return {
    sku,
    choice,
    openGroup: firstOpenGroup(choice, groups),
    chooseValue,
    setQuantity(quantity: number) {
      setByHand.current = quantity;
      changeQuantity(quantity);
    },
  };
}
