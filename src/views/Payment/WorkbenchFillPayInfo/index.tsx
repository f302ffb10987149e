import {observer} from 'mobx-react-lite';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {Loaded} from '@/components/Loaded';
import {addMoney} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {PayNode} from '../FillPayInfo/paymentPlan';
import {PlanForm} from '../PayInfo/PlanForm';
import type {PaymentParams} from '../routes';

/** The number under which the gateway keeps the plans of such orders. */
const ORDER_MODEL = 5;

/** The payments of the order in preparation, as its supplier proposes them. */
export default observer(function WorkbenchFillPayInfo({
  route: {params},
}: PageProps<PaymentParams, 'WorkbenchFillPayInfo'>) {
  const {memberId, memberRoleId, productId} = params;
  const {confirmOrderStore, purchaseOrderStore, userStore} = useStores();
  const shopId = userStore.shopAndSite?.shopId;
  const held = confirmOrderStore.orderInfo.paymentInformationResponses as PayNode[] | undefined;
  const proposal = useLoaded(
    () =>
      held
        ? undefined
        : PublicApi.getOrderMobileInitializationPaymentInformation({
            ...{productId, memberId, memberRoleId, shopId, orderModel: ORDER_MODEL},
          }),
    [held, productId, memberId, memberRoleId, shopId],
  );

  const formOf = (plan: PayNode[]) => (
    <PlanForm
      title="workbench.tianxiezhifuxin"
      plan={plan}
      total={addMoney(purchaseOrderStore.checkTotal, confirmOrderStore.freightTotal)}
      memberId={memberId}
      memberRoleId={memberRoleId}
      hasCashOnDelivery
      submitText="workbench.querenzhifu"
      incompleteText="workbench.qingtianxiezhifu"
      onSubmit={next => {
        confirmOrderStore.setPaymentInfo(next);
        confirmOrderStore.setOrderInfo({paymentInformationResponses: next});
      }}
    />
  );
  const plan = held ?? proposal.data;
  if (plan) return formOf(plan);
  return (
    <>
      <Header statusBar title={formatMessage({id: 'workbench.tianxiezhifuxin'})} />
      <Loaded of={proposal}>{formOf}</Loaded>
    </>
  );
});
