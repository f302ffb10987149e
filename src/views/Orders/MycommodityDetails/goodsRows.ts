import type {BuyerOrderProduct} from '@/api/types/order';
import {DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';

/** A line of goods; `hasDelivery` says below it how the goods come. */
export type GoodsRow = {product: BuyerOrderProduct; hasDelivery: boolean};

const FOLDED = 3;

const byWay = (products: BuyerOrderProduct[]) =>
  [...products].sort((one, other) => one.deliverType - other.deliverType);

/** All lines by their way of delivery. What is fetched at one place is told once, after the last line. */
export function goodsRows(products: BuyerOrderProduct[]): GoodsRow[] {
  const sorted = byWay(products);
  return sorted.map((product, place) => ({
    product,
    hasDelivery:
      product.deliverType !== DELIVERY_TYPE_SELF_PICKUP ||
      sorted[place + 1]?.deliverType !== DELIVERY_TYPE_SELF_PICKUP,
  }));
}

/** The first lines of the first way, without more. */
export function foldedLines(products: BuyerOrderProduct[]): GoodsRow[] {
  const sorted = byWay(products);
  return sorted
    .filter(({deliverType}) => deliverType === sorted[0].deliverType)
    .slice(0, FOLDED)
    .map(product => ({product, hasDelivery: false}));
}
