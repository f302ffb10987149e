import {formatMessage} from '@/services/text';
import {stateIn} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {DocumentStepButtons} from '../../quotes/StepButtons';
import {RfqPage} from '../RfqPage';
import {EXTERNAL_STATE, INTERIOR_STATE} from '../rfqStates';
import {STEPS} from './steps';

type Props = {route: {name: keyof typeof STEPS; params: DocumentParams}};

/** Shows a request for quotation and takes it to the next step of its way, or turns it down. */
export default function AuditDetail({route: {name, params}}: Props) {
  const step = STEPS[name];
  return (
    <RfqPage
      {...params}
      title={formatMessage({id: step.title})}
      enclosuresTitle="workbench.fujian(xuantian"
      states={({externalState, externalStateName, interiorState, interiorStateName}) => [
        named(stateIn(EXTERNAL_STATE, externalState), externalStateName),
        named(stateIn(INTERIOR_STATE, interiorState), interiorStateName),
      ]}
      foot={(request, reload) => (
        <DocumentStepButtons step={step} document={request} recheck={reload} {...params} />
      )}
    />
  );
}

/** The gateway names the states here; where it doesn't, ours do. */
const named = (state: ReturnType<typeof stateIn>, text?: string | null) =>
  text ? {tag: state.tag, text} : state;
