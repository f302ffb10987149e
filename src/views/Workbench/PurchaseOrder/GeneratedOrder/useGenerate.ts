import {useState} from 'react';
import {PublicApi} from '@/api';
import type {QuotationForOrder} from '@/api/types/inquiry';
import type {PurchaseOrderForm} from '@/api/types/order';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {usePageNavigation, useReplacePage} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStackReset} from '@/services/useStackReset';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {faultOf, type OrderDraft, sharedBody} from '../OrderForm/draft';

type Source = {
  quotation: QuotationForOrder;
  isPaidAtOnce: boolean;
  refresh?: () => void;
};

/**
 * Makes the order once. It goes to its audits, or is paid at once: then `pay` opens the payment again, should it not
 * have opened by itself. The page places a `LoadingOverlay`.
 */
export function useGenerate({quotation, isPaidAtOnce, refresh}: Source) {
  const {userStore, paymentInfoStore} = useStores();
  const navigation = usePageNavigation();
  const replace = useReplacePage();
  const {returnTo} = useStackReset();
  const [madeId, setMadeId] = useState<number>();

  const bodyOf = (draft: OrderDraft): PurchaseOrderForm => ({
    ...sharedBody(draft),
    ...draft.other,
    shopId: userStore.shopAndSite?.shopId,
    quotationNo: quotation.quotationNo,
    memberName: quotation.memberName,
    supplyMembersName: quotation.supplyMembersName,
    supplyMembersId: quotation.supplyMembersId,
    supplyMembersRoleId: quotation.supplyMembersRoleId,
    fullAddressId: draft.receiver.id,
    orderModel: 6,
  });
  const check = (draft: OrderDraft) => {
    const fault = faultOf(draft);
    if (fault) Toast.show(formatMessage({id: fault}));
    return !fault;
  };

  /** When no answer came the order may exist already. */
  const once = <Reply>(create: () => Promise<Reply>) =>
    sendOnce(() => LoadingOverlay.during(create()), {
      content: {quotationNo: quotation.quotationNo},
      question: 'payOrder.maybe-created',
      lookText: 'payOrder.look-at-orders',
      look: () => navigation.navigate('PurchaseOrderInquire'),
    });

  const success = formatMessage({id: 'workbench.tijiaoshengchandingdanchenggong'});
  const [order] = useSave(
    (draft: OrderDraft) =>
      check(draft)
        ? once(() => PublicApi.postOrderMobileProcurementOrderAddReinsurancePolicy(bodyOf(draft)))
        : undefined,
    {
      success: formatMessage({id: 'workbench.orderSaved'}),
      tell: refresh,
      // The vendor hears of it only once it has passed the audits, which begin there.
      next: () => returnTo({name: 'WaitAddedOrder'}, ['GeneratedOrder']),
    },
  );

  const [pay] = useSubmit(async (orderId: number) => {
    const due = await LoadingOverlay.during(
      PublicApi.getOrderMobileOrderPayDetails({id: orderId, orderNo: ''}),
    );
    if (due.code !== CODE_SUCCESS) return;
    const {paymentInformationId, payPrice} = due.data;
    return () => {
      paymentInfoStore.setQuery({paymentInformationId, sumPrice: payPrice});
      replace('WorkbenchPayOrder', {
        orderId,
        memberId: quotation.supplyMembersId,
        memberRoleId: quotation.supplyMembersRoleId,
        deliveryType: quotation.products[0]?.deliveryType,
        mode: true,
        refresh,
      });
    };
  });
  const [orderAndPay] = useSave(
    (draft: OrderDraft) =>
      check(draft) ? once(() => PublicApi.postOrderMobileProcurementOrderAdd(bodyOf(draft))) : undefined,
    {
      // Also above the payment: who leaves that unpaid has an order all the same.
      success,
      tell(made) {
        // From here on another press would make a second order.
        if (made?.isPay) setMadeId(made.orderId);
        refresh?.();
      },
      next(made) {
        if (made?.isPay) return pay(made.orderId);
        navigation.goBack();
      },
    },
  );

  return {
    generate: isPaidAtOnce ? orderAndPay : order,
    pay: madeId === undefined ? undefined : () => pay(madeId),
  };
}
