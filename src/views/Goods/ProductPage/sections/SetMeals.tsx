import type {Product} from '../useProductDetail';

/** The set meals that the shown SKU is sold in, and the panel with all of them. */
export function SetMeals(_props: {product: Product}) {
  return null;
}
