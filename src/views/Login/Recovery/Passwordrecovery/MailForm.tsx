import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

/** Has a code sent to the e-mail address of an account. */
export function MailForm() {
  const navigation = usePageNavigation();
  const {entries, entry, blame, forgive} = useEntries({email: ''});

  const email = entries.email.trim();
  const [submit, isSending] = useSave(
    () => {
      if (!email) return blame('email', formatMessage({id: 'passwordrecovery.email'}));
      forgive();
      return PublicApi.postMemberMobileRegisterPswEmail({email});
    },
    {
      looksUp: true,
      onRefused: why => blame('email', why),
      next: () => navigation.navigate('CountryCode', {type: 'mail', email}),
    },
  );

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
