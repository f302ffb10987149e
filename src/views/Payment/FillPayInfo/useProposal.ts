import {useMemo} from 'react';
import {PublicApi} from '@/api';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {fnGetCheckPar} from '@/stores/order/shops';
import type {PaymentParams} from '../routes';
import {type PayNode, proposedPlan} from './paymentPlan';

type Route =
  | {name: 'FillPayInfo'; params: PaymentParams['FillPayInfo']}
  | {name: 'WorkbenchFillPayInfo'; params: PaymentParams['WorkbenchFillPayInfo']};

/** The number under which the gateway keeps the plans of the workbench's own orders. */
const WORKBENCH_ORDER = '5';

/** The plan that the gateway proposes: for the goods of a checkout, or for one product of a supplier. */
export function useProposal(
  {name, params}: Route,
  isWanted: boolean,
  total: number,
): LoadedAnswer<PayNode[]> {
  const {purchaseOrderStore, userStore} = useStores();
  const shopId = userStore.shopAndSite?.shopId;
  const {memberId, memberRoleId, productId} = params;
  const isOfWorkbench = name === 'WorkbenchFillPayInfo';

  const checkout = useLoaded(() => {
    const vendors = fnGetCheckPar(purchaseOrderStore.shopMessageStore ?? {});
    if (!isWanted || isOfWorkbench || !vendors.length) return undefined;
    return PublicApi.postOrderMobileCreatePaymentFind({shopId, vendors});
  }, [isWanted, isOfWorkbench, purchaseOrderStore, shopId]);
  const product = useLoaded(() => {
    if (!isWanted || !isOfWorkbench || !productId) return undefined;
    return PublicApi.getOrderMobileInitializationPaymentInformation({
      ...{memberId, memberRoleId, productId, shopId, orderModel: WORKBENCH_ORDER},
    });
  }, [isWanted, isOfWorkbench, memberId, memberRoleId, productId, shopId]);

  const plan = useMemo(
    () => (isOfWorkbench ? (product.data as PayNode[]) : checkout.data && proposedPlan(checkout.data, total)),
    [isOfWorkbench, product.data, checkout.data, total],
  );
  return {...(isOfWorkbench ? product : checkout), data: plan};
}
