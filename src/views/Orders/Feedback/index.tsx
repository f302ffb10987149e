import {PublicApi} from '@/api';
import {ReasonPage} from '@/components/ReasonPage';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {OrdersParams} from '../routes';

const PASSED = 1;

/** Takes the reason with which an order is passed or rejected in the buyer's own company. */
export default function Feedback({route}: PageProps<OrdersParams, 'Feedback'>) {
  const navigation = usePageNavigation();
  const {orderId, status, auditState: agree, Index} = route.params;
  const send =
    status === 1
      ? PublicApi.postOrderMobileBuyerValidateGradeOne
      : PublicApi.postOrderMobileBuyerValidateGradeTwo;
  return (
    <ReasonPage
      title={formatMessage({
        id: agree === PASSED ? 'order.footBut.auditReason' : 'order.footBut.noAuditReason',
      })}
      placeholder={formatMessage({id: 'order.reason.otherPle'})}
      confirmText={formatMessage({id: 'order.btn.sure'})}
      send={reason => send({agree, reason, orderId: Number(orderId)})}
      next={() => navigation.popTo('MycommodityList', {Index})}
    />
  );
}
