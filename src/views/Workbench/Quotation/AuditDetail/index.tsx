import {formatMessage} from '@/services/text';
import type {DocumentParams} from '../../documentParams';
import {DocumentStepButtons} from '../../quotes/StepButtons';
import {QuotationPage} from '../QuotationPage';
import {STEPS} from './steps';

type Props = {route: {name: keyof typeof STEPS; params: DocumentParams}};

/** Shows a quotation and takes it to the next step of its way, or turns it down. */
export default function AuditDetail({route: {name, params}}: Props) {
  const step = STEPS[name];
  return (
    <QuotationPage
      {...params}
      title={formatMessage({id: step.title})}
      foot={(quotation, reload) => (
        <DocumentStepButtons step={step} document={quotation} recheck={reload} {...params} />
      )}
    />
  );
}
