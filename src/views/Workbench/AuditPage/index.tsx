import {ReasonPage} from '@/components/ReasonPage';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStackReset} from '@/services/useStackReset';
import type {WorkbenchParams} from '../routes';
import {REJECTIONS} from './rejections';

/** Turns a document down with a reason, and leads back to the list of the step. */
export default function AuditPage({route: {params}}: PageProps<WorkbenchParams, 'AuditPage'>) {
  const {type, id, refresh} = params;
  const {returnTo} = useStackReset();
  const {send, from} = REJECTIONS[type];

  return (
    <ReasonPage
      title={formatMessage({id: 'workbench.reject'})}
      placeholder={formatMessage({id: 'workbench.shenhebutongguoly'})}
      missing={formatMessage({id: 'workbench.qingshuruliyou'})}
      maxLength={120}
      send={cause => send({id, state: 0, cause})}
      success={formatMessage({id: 'workbench.tijiaochenggong'})}
      tell={refresh}
      next={() => returnTo({name: type}, [from, 'AuditPage'])}
    />
  );
}
