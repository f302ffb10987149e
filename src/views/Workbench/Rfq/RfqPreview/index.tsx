import {formatMessage} from '@/services/text';
import {stateIn} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {RfqPage} from '../RfqPage';
import {PREVIEW_EXTERNAL_STATE, PREVIEW_INTERIOR_STATE} from '../rfqStates';

type Props = {route: {params: DocumentParams}};

/** A request for quotation to read. */
export default function RfqPreview({route: {params}}: Props) {
  return (
    <RfqPage
      id={params.id}
      title={formatMessage({id: 'workbench.xunjiadanxinxi'})}
      states={({externalState, interiorState}) => [
        stateIn(PREVIEW_EXTERNAL_STATE, externalState),
        stateIn(PREVIEW_INTERIOR_STATE, interiorState),
      ]}
    />
  );
}
