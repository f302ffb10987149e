import {PublicApi} from '@/api';
import {CodeLine} from '@/components/CodeLine';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {formatMessage} from '@/services/text';
import {useSecurityChange} from '../useSecurityChange';

/** A new mail address, which a code sent there confirms. */
export default function Email() {
  const {entries, entry, blame, forgive} = useEntries({email: '', smsCode: ''});
  const {smsCode} = entries;
  const email = entries.email.trim();
  const askForAddress = () => blame('email', formatMessage({id: 'formInfo.email.newPle'}));

  const [submit, isSending] = useSecurityChange(
    () => {
      if (!email) return askForAddress();
      if (!smsCode) return blame('smsCode', formatMessage({id: 'formInfo.yzm.ple'}));
      forgive();
      return PublicApi.postMemberMobileSecurityEmailUpdate({email, smsCode});
    },
    {isInProfile: true, onRefused: why => blame('smsCode', why)},
  );

  return (
    <FormPage title={formatMessage({id: 'formInfo.email.newPleTitle'})} isBusy={isSending}>
      <EntryLine
        {...entry('email')}
        placeholder={formatMessage({id: 'formInfo.email.ple'})}
        inputMode="email"
        autoComplete="email"
        textContentType="emailAddress"
      />
      <CodeLine
        {...entry('smsCode')}
        placeholder={formatMessage({id: 'formInfo.yzm.ple'})}
        send={() => (email ? PublicApi.postMemberMobileSecurityEmailEmailTonew({email}) : askForAddress())}
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'formInfo.btn.sure'})}</MainButton>
    </FormPage>
  );
}
