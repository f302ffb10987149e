import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView, whenValid} from '@/components/kit';
import {Page} from '@/components/Page';
import {RowForm} from '@/components/RowForm';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {useStores} from '@/stores';
import type {FundsParams} from '../routes';

type Entry = {name: string; bankAccount: string; bankDeposit: string};

/** The bank account that an asset account's money is withdrawn to. */
export default function AccountBindBlamk({route: {params}}: PageProps<FundsParams, 'AccountBindBlamk'>) {
  const {userStore} = useStores();
  const {_id, _name, _bankAccount, _bankDeposit, refresh} = params;
  const form = useUnsentForm<Entry>({
    name: _name || userStore.userInfo?.name || '',
    bankAccount: _bankAccount ?? '',
    bankDeposit: _bankDeposit ?? '',
  });
  const isComplete = Object.values(form.watch()).every(Boolean);
  const [save, isSaving] = useSave(
    (entry: Entry) =>
      PublicApi.postSettleAccountsMobileCorporateAccountUpdate(_id ? {...entry, id: _id} : entry),
    {tell: () => refresh?.(), next: 'back'},
  );

  return (
    <Page title={formatMessage({id: 'pay.account.bindBank'})}>
      <InputScrollView>
        <RowForm
          form={form}
          cards={[
            {
              rows: [
                {
                  name: 'name',
                  label: formatMessage({id: 'pay.account.bindBank1'}),
                  placeholder: formatMessage({id: 'pay.account.bindBank2'}),
                },
                {
                  kind: 'number',
                  name: 'bankAccount',
                  label: formatMessage({id: 'pay.account.bindBank3'}),
                  placeholder: formatMessage({id: 'pay.account.bindBank4'}),
                },
                {
                  name: 'bankDeposit',
                  label: formatMessage({id: 'pay.account.bank'}),
                  placeholder: formatMessage({id: 'pay.account.bindBank5'}),
                  maxLength: 50,
                },
              ],
            },
          ]}
        />
      </InputScrollView>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: 'pay.balance.confirm'}),
            disabled: !isComplete,
            loading: isSaving,
            onPress: whenValid(form, save),
          },
        ]}
      />
    </Page>
  );
}
