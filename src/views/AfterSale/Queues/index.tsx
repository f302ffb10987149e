import {Worklist} from '@/components/Worklist';
import {AFTER_SALE_QUEUES} from './queues';
import type {QueueCode} from './routes';

type Props = {route: {name: QueueCode; params: object}};

/** The applications that wait for one step of the buyer. New parameters, which submitting one gives, load it anew. */
export default function Queue({route: {name, params}}: Props) {
  return <Worklist list={AFTER_SALE_QUEUES[name]} reloadWith={params} />;
}
