import type {PageProps} from '@/services/navigation';
import type {AccountParams} from '../routes';
import {BoundPhone} from './BoundPhone';
import {NewPhone} from './NewPhone';

/** A phone number and the code that was sent there: a new number, or the present one before a new pay password. */
export default function Phone({route}: PageProps<AccountParams, 'Phone'>) {
  return route.params.type === 'paycode' ? <BoundPhone /> : <NewPhone />;
}
