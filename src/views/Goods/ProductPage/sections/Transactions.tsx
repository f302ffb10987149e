import type {Product} from '../useProductDetail';

/** Who bought the goods last. */
export function Transactions(_props: {product: Product}) {
  return null;
}
