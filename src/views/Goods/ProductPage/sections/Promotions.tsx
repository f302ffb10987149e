import type {Product} from '../useProductDetail';

/** The row of promotions and coupons, and the panel that it opens. */
export function Promotions(_props: {product: Product}) {
  return null;
}
