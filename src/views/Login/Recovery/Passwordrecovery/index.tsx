import type {PageProps} from '@/services/navigation';
import type {LoginParams} from '../../routes';
import {MailForm} from './MailForm';
import {PhoneForm} from './PhoneForm';

/** First step to a new password: who has forgotten it. */
export default function Passwordrecovery({route}: PageProps<LoginParams, 'Passwordrecovery'>) {
  return route.params.type === 'phone' ? <PhoneForm /> : <MailForm />;
}
