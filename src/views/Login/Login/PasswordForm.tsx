import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {MainButton} from '@/components/MainButton';
import {encryptedByAES} from '@/services/cipher';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {LogIn} from './useLogin';

/** A login by account and password. */
export function PasswordForm({onLogin}: {onLogin: LogIn}) {
  const {userStore} = useStores();
  const passwordLine = useRef<TextInput>(null);
  const {entries, entry, blame, forgive} = useEntries({account: '', password: ''});

  function submit() {
    const account = entries.account.trim();
    const {password} = entries;
    if (!account) return blame('account', formatMessage({id: 'login.accont.ple'}));
    if (!password) return blame('password', formatMessage({id: 'login.password.ple'}));
    forgive();
    const body = {
      account,
      password: encryptedByAES(password),
      shopType: userStore.shopAndSite?.shopType,
    };
    onLogin(
      body,
      () => PublicApi.postMemberMobileLogin(body),
      why => blame('password', why),
    );
  }

  return (
    <>
      <EntryLine
        {...entry('account')}
        placeholder={formatMessage({id: 'login.ple.name_phone'})}
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordLine.current?.focus()}
      />
      <EntryLine
        ref={passwordLine}
        isSecret
        {...entry('password')}
        placeholder={formatMessage({id: 'login.password.ple'})}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'login.login._'})}</MainButton>
    </>
  );
}
