/*
 * Finds the set meal activity of the goods, loads its meals for the current SKU, and shows them as
 * a card that opens the popup.
 */
import {useState} from 'react';
import {PublicApi} from '@/api';
import {useLoaded} from '@/services/useLoaded';
import {setMealActivityOf} from '../campaign';
import {SetMealCard} from '../setMeals/SetMealCard';
import {SetMealPopup} from '../setMeals/SetMealPopup';
import type {Product} from '../useProductDetail';

/** The set meals that the shown SKU is sold in, and the panel with all of them. */
export function SetMeals({product}: {product: Product}) {
  const [isOpen, setIsOpen] = useState(false);
  const {arrival, marketingCampaign, source, currentSku} = product;
  // The empty object stands in when there is no such activity, leaving both ids undefined.
  const {activityId, belongType} = setMealActivityOf(arrival, marketingCampaign) ?? {};
  const {shopId} = source;
  const {skuId} = currentSku;
  // No request is made until all four ids are there, and an id of 0 counts as missing. Choosing
  // another SKU changes the dependencies and so asks again.
  const {data: meals} = useLoaded(
    () =>
      shopId && activityId && belongType && skuId
        ? PublicApi.postMarketingMobileActivityGoodsSetmealImgList({shopId, activityId, belongType, skuId})
        : undefined,
    [shopId, activityId, belongType, skuId],
  );
  // Stands below the hooks, which must run on every draw. The checks on the two ids also narrow
  // their types for the popup's question.
  if (!meals?.length || !activityId || !belongType) return null;
  return (
    <>
      <SetMealCard meals={meals} onOpen={() => setIsOpen(true)} />
      <SetMealPopup
        question={{shopId, activityId, belongType, skuId}}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
