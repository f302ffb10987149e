import {useEffect, useRef} from 'react';
import {useForm} from 'react-hook-form';
import {PublicApi} from '@/api';
import {whenValid} from '@/components/kit';
import type {FormCard} from '@/components/RowForm';
import {codeRow} from '@/components/RowForm/codeRow';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {entryTexts, fixedRow, isMissing, sendCode} from './rows';
import {useAgreement} from './useAgreement';

type Entry = {phone: string; verificationCode: string; contractNo: string};

const ENTERPRISE = 2;

/**
 * Binds a phone to the e-account with a code from a text message. Enterprises find their agreement above it, which they
 * sign on a web page. Gives the form, and the action that sends it.
 */
export function usePhoneBinding({title, next}: {title?: string; next: () => unknown}) {
  const form = useForm<Entry>({defaultValues: {phone: '', verificationCode: '', contractNo: ''}});
  const openAgreement = useAgreement();
  const {data: record} = useLoaded(() => PublicApi.postPayAllInPayGetMemberInfo(), [], {
    refreshOnReturn: true,
  });

  // What the user has typed stays: the code has gone to that number.
  const hasTyped = useRef(false);
  useEffect(() => {
    if (!record) return;
    if (!hasTyped.current) form.setValue('phone', record.phone ?? '');
    form.setValue('contractNo', record.contractNo ?? '');
  }, [record, form]);

  const [submit, isBusy] = useSave(
    ({phone, verificationCode}: Entry) => {
      const entry = {phone, verificationCode};
      const isIncomplete = isMissing(entry, [
        ['phone', 'eAccount.phone.missing'],
        ['verificationCode', 'formInfo.yzm.ple'],
      ]);
      return isIncomplete ? undefined : PublicApi.postPayAllInPayBindPhone(entry);
    },
    {success: formatMessage({id: 'eAccount.phoneBound'}), next},
  );

  const card: FormCard<Entry> = {
    title,
    rows: [
      record?.allInMemberType === ENTERPRISE && {
        kind: 'link',
        name: 'contractNo',
        label: formatMessage({id: 'eAccount.agreement'}),
        text: record.contractNo,
        placeholder: formatMessage({id: 'eAccount.sign'}),
        onPress: () => openAgreement(record.contractNo),
      },
      fixedRow('eAccount.region', 'eAccount.mainland'),
      {
        name: 'phone',
        kind: 'phone',
        ...entryTexts('eAccount.newPhone'),
        onChange: () => {
          hasTyped.current = true;
        },
      },
      codeRow('verificationCode', () => sendCode(form.getValues('phone'))),
    ],
  };
  return {form, cards: [card], submit: whenValid(form, submit), isBusy};
}
