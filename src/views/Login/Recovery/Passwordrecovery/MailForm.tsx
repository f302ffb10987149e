import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';

/** Has a code sent to the e-mail address of an account. */
export function MailForm() {
  const navigation = usePageNavigation();
  const {entries, entry, blame, forgive} = useEntries({email: ''});

  const [submit, isSending] = useSubmit(async () => {
    const email = entries.email.trim();
    if (!email) return blame('email', formatMessage({id: 'passwordrecovery.email'}));
    forgive();
    const {code, message} = await PublicApi.postMemberMobileRegisterPswEmail({email});
    if (code === CODE_SUCCESS) navigation.navigate('CountryCode', {type: 'mail', email});
    else blame('email', message);
  });

  return (
    <FormPage title={formatMessage({id: 'passwordrecovery.retrieve-email'})} isBusy={isSending}>
      <EntryLine
        {...entry('email')}
        placeholder={formatMessage({id: 'passwordrecovery.email2'})}
        inputMode="email"
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'passwordrecovery.newxt'})}</MainButton>
    </FormPage>
  );
}
