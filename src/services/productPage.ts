import {PRICE_TYPE_CONSULTING, PRICE_TYPE_INTEGRAL} from '@/stores/orderConstants';

/** The page that shows goods of a price kind; every unknown kind is shown as spot goods. */
export function productPageOf(priceType: number | undefined) {
  if (priceType === PRICE_TYPE_CONSULTING) return 'SoleSourcingDetail';
  if (priceType === PRICE_TYPE_INTEGRAL) return 'PointsSourcingDetail';
  return 'StocksSourcingDetail';
}
