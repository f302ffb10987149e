import {PublicApi} from '@/api';
import {useEntries} from '@/components/EntryLine/useEntries';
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
  const {entries, entry, blame, forgive} = useEntries({phone: NO_NUMBER});

  const [submit, isSending] = useSubmit(async () => {
    const number = entries.phone;
    const fault = phoneFault(number, 'passwordrecovery.phone');
    if (fault) return blame('phone', fault);
    forgive();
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
        {...entry('phone')}
        placeholder={formatMessage({id: 'passwordrecovery.phone'})}
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'passwordrecovery.newxt'})}</MainButton>
    </FormPage>
  );
}
