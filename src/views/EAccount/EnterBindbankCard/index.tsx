import {PublicApi} from '@/api';
import type {EAccountMemberInfo} from '@/api/types/account';
import {whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {EAccountStep} from '../EAccountStep';
import {RecordStep} from '../RecordStep';
import {entryTexts} from '../rows';

const TITLE = 'eAccount.step.account';

/** The last step of an enterprise's e-account: the bank account that its money goes to. */
export default function EnterBindbankCard() {
  return (
    <RecordStep title={TITLE} step={3}>
      {record => <BankForm record={record} />}
    </RecordStep>
  );
}

function BankForm({record}: {record: Partial<EAccountMemberInfo>}) {
  const navigation = usePageNavigation();
  const form = useUnsentForm({
    accountNo: record.accountNo ?? '',
    bankName: record.bankName ?? '',
    branchName: record.branchName ?? '',
    bankNo: record.bankNo ?? '',
  });
  const [bind, isBinding] = useSave(PublicApi.postPayAllInPayBindCompanyAccount, {
    next: () => navigation.navigate('AccountInfo'),
  });
  return (
    <EAccountStep
      title={TITLE}
      step={3}
      isBusy={isBinding}
      onSubmit={whenValid(form, values => bind(values))}
    >
      <RowForm
        form={form}
        cards={[
          {
            title: formatMessage({id: 'eAccount.data'}),
            rows: [
              {name: 'accountNo', kind: 'number', ...entryTexts('eAccount.accountNo')},
              {name: 'bankName', ...entryTexts('eAccount.bankName')},
              {name: 'branchName', ...entryTexts('eAccount.branchName')},
              {name: 'bankNo', kind: 'number', maxLength: 12, ...entryTexts('eAccount.bankCode')},
            ],
          },
        ]}
      />
    </EAccountStep>
  );
}
