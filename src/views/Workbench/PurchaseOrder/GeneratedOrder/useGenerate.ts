import {useState} from 'react';
import {PublicApi} from '@/api';
import type {QuotationForOrder} from '@/api/types/inquiry';
import type {PurchaseOrderForm} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {useReplacePage} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {faultOf, type OrderDraft, sharedBody} from '../OrderForm/draft';

type Source = {
  quotation: QuotationForOrder;
  isPaidAtOnce: boolean;
  refresh?: () => void;
};

/** Makes the order once. It goes to its audits, or is paid at once. */
export function useGenerate({quotation, isPaidAtOnce, refresh}: Source) {
  const {userStore, paymentInfoStore} = useStores();
  const replace = useReplacePage();
  const [isMade, setIsMade] = useState(false);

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

  const done = {
    success: formatMessage({id: 'workbench.tijiaoshengchandingdanchenggong'}),
    tell: refresh,
    next: 'back' as const,
  };
  const [order, isOrdering] = useSave(
    (draft: OrderDraft) =>
      check(draft) ? PublicApi.postOrderMobileProcurementOrderAddReinsurancePolicy(bodyOf(draft)) : undefined,
    done,
  );

  const [orderAndPay, isPaying] = useSave(async (draft: OrderDraft) => {
    if (!check(draft)) return;
    const reply = await PublicApi.postOrderMobileProcurementOrderAdd(bodyOf(draft));
    if (reply.code !== CODE_SUCCESS || !reply.data?.isPay) return reply;
    // From here on another press would make a second order.
    setIsMade(true);
    refresh?.();
    const {orderId} = reply.data;
    const due = await PublicApi.getOrderMobileOrderPayDetails({id: orderId, orderNo: ''});
    if (due.code !== CODE_SUCCESS) return;
    const {paymentInformationId, payPrice} = due.data;
    paymentInfoStore.setQuery({paymentInformationId, sumPrice: payPrice});
    replace('WorkbenchPayOrder', {
      orderId,
      memberId: quotation.supplyMembersId,
      memberRoleId: quotation.supplyMembersRoleId,
      deliveryType: quotation.products[0]?.deliveryType,
      mode: true,
      refresh,
    });
  }, done);

  return {generate: isPaidAtOnce ? orderAndPay : order, isGenerating: isOrdering || isPaying, isMade};
}
