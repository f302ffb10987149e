import {useEffect} from 'react';
import {alipay} from '@/platform/alipay';
import {ALIPAY_SCHEME} from '@/settings';

/**
 * Payments by Alipay. `resultStatus` "9000" is a payment, "4000" has failed, "6001" was cancelled by the buyer; after any
 * other only the gateway knows. Fails with `AppMissing` where there is no Alipay.
 */
export function useAlipay() {
  useEffect(() => alipay.setScheme(ALIPAY_SCHEME), []);
  return {aliPay: (order: string) => alipay.pay(order)};
}
