import {useState} from 'react';
import {PublicApi} from '@/api';
import {Toast, whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import type {SignatureParams} from '../routes';
import {SignatureStep} from '../SignatureStep';
import {companyRecord, type ManagerEntry} from './company';
import {LegalRepAuthForm} from './LegalRepAuthForm';
import {type Role, RolePicker, roleEnum} from './RolePicker';

/** A company applies for its electronic signature. */
export default function Application({route: {params}}: PageProps<SignatureParams, 'Application'>) {
  const navigation = usePageNavigation();
  const {signatureAuthLogId, memberId, roleId} = params;
  const [role, setRole] = useState<Role>(roleEnum.representative);
  const isManager = role === roleEnum.manager;
  const form = useUnsentForm<ManagerEntry>({transactorName: '', transactorIdNumber: ''});
  const details = useLoaded(
    () => PublicApi.getMemberMobileBusinessDetailTag({memberId, roleId}),
    [memberId, roleId],
  );

  const [submit, isSending] = useSave(
    (entry: ManagerEntry) => {
      if (!details.data) return;
      if (!isManager) {
        return PublicApi.postOrderMobileSignatureAuthLegalRepAuth({
          ...{signatureAuthLogId, authType: 1},
          ...companyRecord(details.data),
        });
      }
      const fault =
        (!entry.transactorName && 'electronicSignature.Manager.ple_name') ||
        (!entry.transactorIdNumber && 'electronicSignature.Manager.ple_ID_num');
      if (fault) Toast.show(formatMessage({id: fault}));
      else {
        const company = companyRecord(details.data, entry);
        navigation.navigate('ManagerAuth', {signatureAuthLogId, authType: 2, ...company});
      }
    },
    {next: () => navigation.navigate('Authentication', {signatureAuthLogId})},
  );

  return (
    <SignatureStep
      step={0}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.btn.next'}),
          disabled: !details.data,
          loading: isSending,
          onPress: whenValid(form, submit),
        },
      ]}
    >
      <RolePicker active={role} onChange={setRole} />
      <Loaded of={details}>
        {company => <LegalRepAuthForm form={form} company={company} role={role} />}
      </Loaded>
    </SignatureStep>
  );
}
