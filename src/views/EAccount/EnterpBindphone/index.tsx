import {RowForm} from '@/components/RowForm';
import {formatMessage} from '@/services/text';
import {EAccountStep} from '../EAccountStep';
import {useGoOn} from '../useGoOn';
import {usePhoneBinding} from '../usePhoneBinding';

/** The third step of an enterprise's e-account: the agreement, and the legal representative's phone. */
export default function EnterpBindphone() {
  const {form, cards, submit, isBusy} = usePhoneBinding({
    title: formatMessage({id: 'eAccount.data'}),
    next: useGoOn(),
  });
  return (
    <EAccountStep title="eAccount.enterprise" step={2} isBusy={isBusy} onSubmit={submit}>
      <RowForm form={form} cards={cards} />
    </EAccountStep>
  );
}
