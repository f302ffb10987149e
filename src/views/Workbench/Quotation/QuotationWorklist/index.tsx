import {Worklist} from '@/components/Worklist';
import type {QuotationStep} from '../routes';
import {QUOTATION_WORKLISTS} from './worklists';

/** The quotations that wait for one step. */
export default function QuotationWorklist({route: {name}}: {route: {name: QuotationStep}}) {
  return <Worklist list={QUOTATION_WORKLISTS[name]} />;
}
