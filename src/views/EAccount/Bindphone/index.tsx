import {FormFrame} from '@/components/FormFrame';
import {RowForm} from '@/components/RowForm';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {EAccountParams} from '../routes';
import {usePhoneBinding} from '../usePhoneBinding';

const TITLES = {Bindphone: 'eAccount.changePhone', MaterIal: 'eAccount.completeData'} as const;

/** Binds another phone to the e-account; also where what is missing of an account gets completed. */
export default function Bindphone({route: {name}}: PageProps<EAccountParams, keyof typeof TITLES>) {
  const navigation = usePageNavigation();
  const {form, cards, submit, isBusy} = usePhoneBinding({next: () => navigation.popTo('AccountInfo')});
  return (
    <FormFrame title={formatMessage({id: TITLES[name]})} isBusy={isBusy} onSubmit={submit}>
      <RowForm form={form} cards={cards} />
    </FormFrame>
  );
}
