import {useForm} from 'react-hook-form';
import {PublicApi} from '@/api';
import {FormFrame} from '@/components/FormFrame';
import {whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {codeRow} from '@/components/RowForm/codeRow';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {EAccountParams} from '../routes';
import {entryTexts, isMissing} from '../rows';

type Entry = {cardNo: string; verificationCode: string};

/** Binds a person's bank card to the e-account, with a code that goes to the phone on record. */
export default function BindbankCard({route: {params}}: PageProps<EAccountParams, 'BindbankCard'>) {
  const navigation = usePageNavigation();
  const {name = '', phone = '', cardType = 1, cardNo: identityNo = ''} = params;
  const form = useForm<Entry>({defaultValues: {cardNo: '', verificationCode: ''}});

  function apply() {
    const {cardNo} = form.getValues();
    const isIncomplete = isMissing({phone, cardNo}, [
      ['phone', 'eAccount.phone.enter'],
      ['cardNo', 'eAccount.cardNo.missing'],
    ]);
    if (isIncomplete) return;
    return PublicApi.postPayAllInPayApplyBindBankCard({
      name,
      phone,
      identityType: cardType,
      identityNo,
      cardNo,
    });
  }
  const [bind, isBinding] = useSave(
    (entry: Entry) => {
      const body = {...entry, phone};
      const isIncomplete = isMissing(body, [
        ['phone', 'eAccount.bindPhoneFirst'],
        ['cardNo', 'eAccount.cardNo.missing'],
        ['verificationCode', 'eAccount.code.missing'],
      ]);
      return isIncomplete ? undefined : PublicApi.postPayAllInPayBindBankCard(body);
    },
    {next: () => navigation.popTo('AccountInfo')},
  );

  return (
    <FormFrame
      title={formatMessage({id: 'eAccount.bankAccount'})}
      isBusy={isBinding}
      onSubmit={whenValid(form, bind)}
    >
      <RowForm
        form={form}
        cards={[
          {
            rows: [
              {name: 'cardNo', kind: 'number', ...entryTexts('eAccount.cardNo')},
              codeRow('verificationCode', apply),
            ],
          },
        ]}
      />
    </FormFrame>
  );
}
