import type {PurchaseOrder} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useIsUntouched} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {OrderPage} from '../OrderPage';
import {type StepPage, stepOf} from './steps';

type Props = {route: {name: StepPage; params: DocumentParams}};

/** Shows an order and takes it to the next step of its way, or turns it down. */
export default function AuditDetail({route: {name, params}}: Props) {
  return (
    <OrderPage
      {...params}
      hasDocumentTime
      title={formatMessage({id: stepOf(name).title})}
      foot={(order, reload) => <StepButtons page={name} order={order} recheck={reload} {...params} />}
    />
  );
}

type StepProps = DocumentParams & {page: StepPage; order: PurchaseOrder; recheck: () => void};

function StepButtons({page, order, id, refresh, recheck}: StepProps) {
  const isUntouched = useIsUntouched(order);
  const navigation = usePageNavigation();
  const {label, send, success, rejectsAs} = stepOf(page);
  const [decide, isSending] = useSave(() => send(id), {
    success: formatMessage({id: success}),
    tell: refresh,
    recheck,
    next: 'back',
  });
  if (!isUntouched) return null;
  return (
    <BottomBar
      buttons={[
        rejectsAs && {
          label: formatMessage({id: 'workbench.reject'}),
          plain: true,
          disabled: isSending,
          onPress: () => navigation.navigate('AuditPage', {type: rejectsAs, id, refresh}),
        },
        {label: formatMessage({id: label}), loading: isSending, onPress: decide},
      ]}
    />
  );
}
