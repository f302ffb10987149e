import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_BUSINESS_SELF_SUPPORT} from '@/stores/shopTypes';

/** Businesses keep a purchase list, consumers a cart. Call it in an observer. */
export function useCartName() {
  const {property = SHOP_PROPERTY_BUSINESS} = useStores().userStore.shopAndSite ?? {};
  const is2B = property === SHOP_PROPERTY_BUSINESS || property === SHOP_PROPERTY_BUSINESS_SELF_SUPPORT;
  return {
    cartAddName: formatMessage({id: is2B ? 'common.cart.2B.add' : 'common.cart.2C.add'}),
    cartType: formatMessage({id: is2B ? 'common.cart.2B' : 'common.cart.2C'}),
  };
}
