import type {Product} from '../useProductDetail';

/** What other buyers say of the goods. */
export function Evaluations(_props: {product: Product}) {
  return null;
}
