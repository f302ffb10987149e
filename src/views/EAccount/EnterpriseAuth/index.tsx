import {useState} from 'react';
import {PublicApi} from '@/api';
import type {CompanyInfo, EAccountMemberInfo} from '@/api/types/account';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {EAccountStep} from '../EAccountStep';
import {RecordStep} from '../RecordStep';
import {entryTexts, fixedRow} from '../rows';
import {useGoOn} from '../useGoOn';

const TITLE = 'eAccount.enterprise';

/** The first step of an enterprise's e-account: the company, its legal representative, its bank account. */
export default function EnterpriseAuth() {
  return (
    <RecordStep title={TITLE} step={0}>
      {record => <CompanyForm record={record} />}
    </RecordStep>
  );
}

const firstEntry = (record: Partial<EAccountMemberInfo>): CompanyInfo => ({
  companyName: record.companyName ?? '',
  uniCredit: record.uniCredit ?? '',
  name: record.name ?? '',
  phone: record.phone ?? '',
  cardType: 1,
  cardNo: record.cardNo ?? '',
  accountNo: record.accountNo ?? '',
  bankName: record.bankName ?? '',
  branchName: record.branchName ?? '',
  bankNo: record.bankNo ?? '',
  isAuth: false,
});

function CompanyForm({record}: {record: Partial<EAccountMemberInfo>}) {
  const form = useUnsentForm(firstEntry(record));
  const [isChoosing, setIsChoosing] = useState(false);
  const banks = useLoaded(() => PublicApi.getPayAllInPayGetBankList(), []);
  const bankName = form.watch('bankName');
  const {ContractNo, picUrl, memberType} = record;
  const [save, isSaving] = useSave(
    (entry: CompanyInfo) =>
      PublicApi.postPayAllInPaySetCompanyInfo({...entry, ContractNo, picUrl, memberType}),
    {next: useGoOn()},
  );

  return (
    <EAccountStep title={TITLE} step={0} isBusy={isSaving} onSubmit={whenValid(form, save)}>
      <RowForm
        form={form}
        cards={[
          {
            title: formatMessage({id: 'eAccount.data'}),
            rows: [
              {name: 'companyName', ...entryTexts('eAccount.companyName')},
              {name: 'uniCredit', ...entryTexts('eAccount.uniCredit')},
              {name: 'name', ...entryTexts('eAccount.legalName')},
              fixedRow('eAccount.region', 'eAccount.mainland'),
              {name: 'phone', kind: 'phone', ...entryTexts('eAccount.legalPhone')},
              fixedRow('eAccount.idType', 'eAccount.idCard'),
              {name: 'cardNo', ...entryTexts('eAccount.legalIdNo')},
              {name: 'accountNo', kind: 'number', ...entryTexts('eAccount.accountNo')},
              {
                kind: 'link',
                name: 'bankName',
                label: formatMessage({id: 'eAccount.bankName'}),
                placeholder: formatMessage({id: 'eAccount.bankName.choose'}),
                text: bankName,
                onPress: () => setIsChoosing(true),
              },
              {name: 'branchName', ...entryTexts('eAccount.branchName')},
              {name: 'bankNo', kind: 'number', maxLength: 12, ...entryTexts('eAccount.branchCode')},
            ],
          },
        ]}
      />
      <ChoiceSheet
        visible={isChoosing}
        title={formatMessage({id: 'eAccount.chooseBank'})}
        of={banks}
        option={({name}) => ({value: name, label: name})}
        value={bankName}
        onChoose={({name}) => form.setValue('bankName', name, {shouldDirty: true})}
        onClose={() => setIsChoosing(false)}
      />
    </EAccountStep>
  );
}
