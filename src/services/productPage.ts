import {useCallback} from 'react';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {type AppParams, usePageNavigation} from './navigation';

/** The page that shows goods of a price kind; every unknown kind is shown as spot goods. */
export function productPageOf(priceType: number | undefined) {
  if (priceType === PRICE_TYPE_CONSULTING) return 'SoleSourcingDetail';
  if (priceType === PRICE_TYPE_INTEGRAL) return 'PointsSourcingDetail';
  return 'StocksSourcingDetail';
}

/** Opens goods on the page of their price kind, above whatever shows now. */
export function useJmpProductDetail() {
  const navigation = usePageNavigation();
  const jmpProductDetail = useCallback(
    (priceType: number | undefined, goods: AppParams['StocksSourcingDetail']) =>
      navigation.push(productPageOf(priceType), goods),
    [navigation],
  );
  return {jmpProductDetail};
}
