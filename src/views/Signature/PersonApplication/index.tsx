import {PublicApi} from '@/api';
import {whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {RowForm} from '@/components/RowForm';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import type {SignatureParams} from '../routes';
import {SignatureStep} from '../SignatureStep';

type Person = {userName?: string; idCardNo?: string; phone?: string};
type Entry = {transactorName: string; transactorIdNumber: string};

/** A person applies for his electronic signature. */
export default function PersonApplication({
  route: {params},
}: PageProps<SignatureParams, 'PersonApplication'>) {
  const person = useLoaded(() => PublicApi.getMemberMobileBusinessUserDetailGet(), []);
  if (person.data) return <PersonForm person={person.data} signatureAuthLogId={params.signatureAuthLogId} />;
  return (
    <SignatureStep step={0}>
      {/* The later steps need the phone on record. */}
      <Loaded of={person}>{() => null}</Loaded>
    </SignatureStep>
  );
}

function PersonForm({person, signatureAuthLogId}: {person: Person; signatureAuthLogId: number}) {
  const navigation = usePageNavigation();
  const {userName = '', idCardNo = '', phone} = person;
  const Mobile = phone ?? '';
  const form = useUnsentForm<Entry>({transactorName: userName ?? '', transactorIdNumber: idCardNo ?? ''});
  const [apply, isSending] = useSave(
    (entry: Entry) =>
      PublicApi.postOrderMobileSignatureAuthPersonalAuth({
        ...entry,
        ...{signatureAuthLogId, transactorMobile: Mobile},
      }),
    {next: () => navigation.navigate('PersonApplicationAuth', {signatureAuthLogId, Mobile})},
  );
  const text = (id: TextId) => formatMessage({id});

  return (
    <SignatureStep
      step={0}
      buttons={[
        {
          label: text('electronicSignature.btn.next'),
          loading: isSending,
          onPress: whenValid(form, apply),
        },
      ]}
    >
      <RowForm
        form={form}
        cards={[
          {
            title: text('electronicSignature.sel.Certification_way'),
            rows: [
              {
                kind: 'custom',
                label: text('electronicSignature.Certification.type'),
                children: text('electronicSignature.Certification.ID_card'),
              },
              {
                name: 'transactorName',
                label: text('electronicSignature.Manager.name'),
                placeholder: text('electronicSignature.Manager.ple_name'),
              },
              {
                name: 'transactorIdNumber',
                label: text('electronicSignature.Manager.ID_num'),
                placeholder: text('electronicSignature.Manager.ple_ID_num'),
              },
            ],
          },
        ]}
      />
    </SignatureStep>
  );
}
