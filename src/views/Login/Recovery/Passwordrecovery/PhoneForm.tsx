import {useState} from 'react';
import {PublicApi} from '@/api';
import {useFault} from '@/components/EntryLine/useFault';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault} from '@/components/PhoneField';
import {encryptedByAES} from '@/services/cipher';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';

/** Has a code sent to the phone number of an account. */
export function PhoneForm() {
  const navigation = usePageNavigation();
  const [number, setNumber] = useState(NO_NUMBER);
  const {faultOf, blame, mend} = useFault<'phone'>();

  const [submit, isSending] = useSubmit(async () => {
    const fault = phoneFault(number, 'passwordrecovery.phone');
    if (fault) return blame('phone', fault);
    mend();
    const body = {phone: encryptedByAES(number.phone), countryCode: number.countryCode};
    for (const send of [
      PublicApi.postMemberMobileRegisterPswPhoneCheck,
      PublicApi.postMemberMobileRegisterPswSms,
    ]) {
      const {code, message} = await send(body);
      if (code !== CODE_SUCCESS) return blame('phone', message);
    }
    navigation.navigate('CountryCode', {type: 'phone', ...body});
  });

  return (
    <FormPage title={formatMessage({id: 'passwordrecovery.retrieve-phone'})} isBusy={isSending}>
      <PhoneField
        value={number}
        onChange={next => {
          setNumber(next);
          mend('phone');
        }}
        error={faultOf('phone')}
        placeholder={formatMessage({id: 'passwordrecovery.phone'})}
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'passwordrecovery.newxt'})}</MainButton>
    </FormPage>
  );
}
