import {ReasonPage} from '@/components/ReasonPage';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStackReset} from '@/services/useStackReset';
import type {WorkbenchParams} from '../routes';
import {REJECTIONS} from './rejections';

/** Turns a document down with a reason, and leads back to the list of the step. */
export default function AuditPage({route: {params}}: PageProps<WorkbenchParams, 'AuditPage'>) {
  const {type, id, refresh} = params;
  const navigation = usePageNavigation();
  const {resetRoute} = useStackReset();
  const {send, from} = REJECTIONS[type];

  function next() {
    const isListOpen = navigation.getState().routes.some(({name}) => name === type);
    if (isListOpen) navigation.navigate(type);
    // The document was opened from a record: the way back must not lead to it again.
    else resetRoute({blackList: [from, 'AuditPage'], addList: [{name: type}]});
  }

  return (
    <ReasonPage
      title={formatMessage({id: 'workbench.shenhebutongguo'})}
      placeholder={formatMessage({id: 'workbench.shenhebutongguoly'})}
      missing={formatMessage({id: 'workbench.qingshuruliyou'})}
      maxLength={120}
      send={cause => send({id, state: 0, cause})}
      success={formatMessage({id: 'workbench.tijiaochenggong'})}
      tell={refresh}
      next={next}
    />
  );
}
