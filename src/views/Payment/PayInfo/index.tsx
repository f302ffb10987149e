import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {PayNode} from '../FillPayInfo/paymentPlan';
import type {PaymentParams} from '../routes';
import {PlanForm} from './PlanForm';

const PAID_AT_ONCE = 24;

/** Where a payment stands. */
const STATES: Record<number, TextId | undefined> = {
  1: 'workbench.dzf',
  2: 'workbench.dqrzfjg',
  3: 'workbench.qrdz',
  4: 'workbench.qrwdz',
};

function stateOf({externalState}: PayNode) {
  const id = STATES[Number(externalState)];
  return id ? formatMessage({id}) : '';
}

/** Divides the payment of a purchase order that is being written. The opener gets the plan when it is submitted. */
export default function PayInfo({route: {params}}: PageProps<PaymentParams, 'PayInfo'>) {
  const {payInfo, memberId, memberRoleId, sumPrice, processEnum, setPayInfo} = params;
  return (
    <PlanForm
      title="workbench.zhifuxinxi"
      plan={payInfo as PayNode[]}
      total={sumPrice}
      memberId={memberId}
      memberRoleId={memberRoleId}
      hasCashOnDelivery={Number(processEnum) === PAID_AT_ONCE}
      tagOf={stateOf}
      submitText="workbench.tijiao"
      incompleteText="workbench.zhifubili,"
      onSubmit={plan => setPayInfo?.(plan as typeof payInfo)}
    />
  );
}
