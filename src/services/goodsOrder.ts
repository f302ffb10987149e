/** How the gateway is asked to sort goods. */
export const GOODS_ORDER = {sales: 1, credit: 2, dearestFirst: 3, cheapestFirst: 4} as const;

/** The order after a tap on a sort button: sales switch on and off, the price turns round each time. */
export function orderAfter(tapped: 'sales' | 'price', order: number | undefined): number | undefined {
  if (tapped === 'sales') return order === GOODS_ORDER.sales ? undefined : GOODS_ORDER.sales;
  return order === GOODS_ORDER.dearestFirst ? GOODS_ORDER.cheapestFirst : GOODS_ORDER.dearestFirst;
}
