import {Worklist} from '@/components/Worklist';
import type {OrderStep} from '../routes';
import {ORDER_WORKLISTS} from './worklists';

type Props = {route: {name: OrderStep; params: {reload?: object}}};

/** The purchase orders that wait for one step. A signed contract opens its list again, with a new `reload`. */
export default function OrderWorklist({route: {name, params}}: Props) {
  return <Worklist list={ORDER_WORKLISTS[name]} reloadWith={params.reload} />;
}
