import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {PublicApi} from '@/api';
import {useFault} from '@/components/EntryLine/useFault';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {LogIn} from './useLogin';

/** A login by phone number, with a code that the gateway sends there. */
export function PhoneForm({onLogin}: {onLogin: LogIn}) {
  const {userStore} = useStores();
  const [number, setNumber] = useState(NO_NUMBER);
  const [smsCode, setSmsCode] = useState('');
  const codeLine = useRef<TextInput>(null);
  const {faultOf, blame, mend} = useFault<'phone' | 'smsCode'>();

  function submit() {
    const fault = phoneFault(number, 'login.ple.phone_');
    if (fault) return blame('phone', fault);
    if (!smsCode) return blame('smsCode', formatMessage({id: 'login.codePle.ple'}));
    mend();
    const {phone, countryCode} = number;
    const body = {phone, smsCode, countryCode, shopType: userStore.shopAndSite?.shopType};
    onLogin(
      body,
      () => PublicApi.postMemberMobileLoginPhone(body),
      why => blame('smsCode', why),
    );
  }

  return (
    <>
      <PhoneField
        value={number}
        onChange={next => {
          setNumber(next);
          mend('phone');
        }}
        error={faultOf('phone')}
        placeholder={formatMessage({id: 'login.ple.phone_'})}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => codeLine.current?.focus()}
      />
      <SmsCodeField
        ref={codeLine}
        number={number}
        send={PublicApi.postMemberMobileLoginSendsms}
        onPhoneFault={text => blame('phone', text)}
        value={smsCode}
        onChange={text => {
          setSmsCode(text);
          mend('smsCode');
        }}
        error={faultOf('smsCode')}
        placeholder={formatMessage({id: 'login.codePle.ple'})}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'login.login._'})}</MainButton>
    </>
  );
}
