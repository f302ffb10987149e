import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {PublicApi} from '@/api';
import {useEntries} from '@/components/EntryLine/useEntries';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {LogIn} from './useLogin';

/** A login by phone number, with a code that the gateway sends there. */
export function PhoneForm({onLogin}: {onLogin: LogIn}) {
  const {userStore} = useStores();
  const codeLine = useRef<TextInput>(null);
  const {entries, entry, blame, forgive} = useEntries({phone: NO_NUMBER, smsCode: ''});
  const {phone: number, smsCode} = entries;

  function submit() {
    const fault = phoneFault(number, 'login.ple.phone_');
    if (fault) return blame('phone', fault);
    if (!smsCode) return blame('smsCode', formatMessage({id: 'login.codePle.ple'}));
    forgive();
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
        {...entry('phone')}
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
        {...entry('smsCode')}
        placeholder={formatMessage({id: 'login.codePle.ple'})}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'login.login._'})}</MainButton>
    </>
  );
}
