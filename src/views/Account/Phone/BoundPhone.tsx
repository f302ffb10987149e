import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {Loaded} from '@/components/Loaded';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {knownSecurityRecord} from '../securityRecord';

/** A code to the account's own phone, before a new pay password. */
export function BoundPhone() {
  const record = useLoaded(knownSecurityRecord, []);
  if (record.data) return <CodeForm bound={record.data.phone} />;
  return (
    <FormPage title={formatMessage({id: 'formInfo.phone.now'})}>
      <Loaded of={record}>{() => null}</Loaded>
    </FormPage>
  );
}

function CodeForm({bound}: {bound: string | undefined}) {
  const navigation = usePageNavigation();
  const [countryCode, phone] = bound?.split(' ') ?? [];
  const {entries, entry, blame, forgive} = useEntries({
    phone: phone ? {countryCode, phone, phoneLength: phone.length} : NO_NUMBER,
    smsCode: '',
  });
  const {phone: number, smsCode} = entries;

  const [submit, isSending] = useSave(
    () => {
      const fault = phoneFault(number, 'formInfo.phone.ple');
      if (fault) return blame('phone', fault);
      if (!smsCode) return blame('smsCode', formatMessage({id: 'formInfo.yzm.ple'}));
      forgive();
      return PublicApi.postMemberMobileSecurityPaySmsCheck({smsCode});
    },
    {looksUp: true, onRefused: why => blame('smsCode', why), next: () => navigation.replace('Paycode')},
  );

  return (
    <FormPage title={formatMessage({id: 'formInfo.phone.now'})} isBusy={isSending}>
      {phone ? (
        // Whoever holds the phone could have the code sent to his own otherwise.
        <EntryLine
          editable={false}
          accessibilityLabel={formatMessage({id: 'formInfo.phone.now'})}
          value={bound}
          error={entry('phone').error}
        />
      ) : (
        <PhoneField {...entry('phone')} placeholder={formatMessage({id: 'formInfo.phone.ple'})} />
      )}
      <SmsCodeField
        number={number}
        send={PublicApi.postMemberMobileSecurityPaySms}
        onPhoneFault={text => blame('phone', text)}
        {...entry('smsCode')}
        placeholder={formatMessage({id: 'formInfo.yzm.ple'})}
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'formInfo.btn.sure'})}</MainButton>
    </FormPage>
  );
}
