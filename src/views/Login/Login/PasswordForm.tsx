import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {PublicApi} from '@/api';
import {EntryLine} from '@/components/EntryLine';
import {useFault} from '@/components/EntryLine/useFault';
import {MainButton} from '@/components/MainButton';
import {encryptedByAES} from '@/services/cipher';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {LogIn} from './useLogin';

/** A login by account and password. */
export function PasswordForm({onLogin}: {onLogin: LogIn}) {
  const {userStore} = useStores();
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');
  const passwordLine = useRef<TextInput>(null);
  const {faultOf, blame, mend} = useFault<'account' | 'password'>();

  function submit() {
    if (!account.trim()) return blame('account', formatMessage({id: 'login.accont.ple'}));
    if (!password) return blame('password', formatMessage({id: 'login.password.ple'}));
    mend();
    const body = {
      account: account.trim(),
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
        value={account}
        onChange={text => {
          setAccount(text);
          mend('account');
        }}
        error={faultOf('account')}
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
        value={password}
        onChange={text => {
          setPassword(text);
          mend('password');
        }}
        error={faultOf('password')}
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
