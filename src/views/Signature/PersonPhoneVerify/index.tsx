import {useForm} from 'react-hook-form';
import {PublicApi} from '@/api';
import {whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {codeRow} from '@/components/RowForm/codeRow';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {SignatureParams} from '../routes';
import {SignatureStep} from '../SignatureStep';
import {useSignatureEnd} from '../useSignatureEnd';

/** The code from a text message proves that the phone on record is the applicant's. */
export default function PersonPhoneVerify({
  route: {params},
}: PageProps<SignatureParams, 'PersonPhoneVerify'>) {
  const {showOutcome} = useSignatureEnd();
  const {signatureAuthLogId, Mobile: mobileNo} = params;
  const form = useForm({defaultValues: {authcode: ''}});
  const [verify, isSending] = useSave(
    ({authcode}: {authcode: string}) =>
      PublicApi.postOrderMobileSignatureAuthMobileVerifyCode({signatureAuthLogId, authcode}),
    {next: showOutcome},
  );
  const sendCode = () => PublicApi.postOrderMobileSignatureAuthMobileVerify({signatureAuthLogId, mobileNo});

  return (
    <SignatureStep
      step={2}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.btn.next'}),
          loading: isSending,
          onPress: whenValid(form, verify),
        },
      ]}
    >
      <RowForm
        form={form}
        cards={[
          {
            title: formatMessage({id: 'electronicSignature.sel.Certification_way'}),
            rows: [
              {
                kind: 'custom',
                label: formatMessage({id: 'electronicSignature.phone.num'}),
                children: mobileNo,
              },
              codeRow('authcode', sendCode),
            ],
          },
        ]}
      />
    </SignatureStep>
  );
}
