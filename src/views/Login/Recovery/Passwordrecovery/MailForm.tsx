import {useState} from 'react';
import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useFault} from '@/components/EntryLine/useFault';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';

/** Has a code sent to the e-mail address of an account. */
export function MailForm() {
  const navigation = usePageNavigation();
  const [typed, setTyped] = useState('');
  const {faultOf, blame, mend} = useFault<'email'>();

  const [submit, isSending] = useSubmit(async () => {
    const email = typed.trim();
    if (!email) return blame('email', formatMessage({id: 'passwordrecovery.email'}));
    mend();
    const {code, message} = await PublicApi.postMemberMobileRegisterPswEmail({email});
    if (code === CODE_SUCCESS) navigation.navigate('CountryCode', {type: 'mail', email});
    else blame('email', message);
  });

  return (
    <FormPage title={formatMessage({id: 'passwordrecovery.retrieve-email'})} isBusy={isSending}>
      <EntryLine
        value={typed}
        onChange={text => {
          setTyped(text);
          mend('email');
        }}
        error={faultOf('email')}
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
