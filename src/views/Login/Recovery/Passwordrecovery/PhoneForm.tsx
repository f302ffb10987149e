import {PublicApi} from '@/api';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault} from '@/components/PhoneField';
import {encryptedByAES} from '@/services/cipher';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

/** Has a code sent to the phone number of an account. */
export function PhoneForm() {
  const navigation = usePageNavigation();
  const {entries, entry, blame, forgive} = useEntries({phone: NO_NUMBER});

  const onRefused = (why: string) => blame('phone', why);
  const [sendCode] = useSave(PublicApi.postMemberMobileRegisterPswSms, {
    looksUp: true,
    onRefused,
    next: (_, account) => navigation.navigate('CountryCode', {type: 'phone', ...account}),
  });
  const [submit, isSending] = useSave(
    async () => {
      const fault = phoneFault(entries.phone, 'passwordrecovery.phone');
      if (fault) return blame('phone', fault);
      forgive();
      const {phone, countryCode} = entries.phone;
      const account = {phone: encryptedByAES(phone), countryCode};
      const known = await PublicApi.postMemberMobileRegisterPswPhoneCheck(account);
      return known.code === CODE_SUCCESS ? () => sendCode(account) : known;
    },
    {looksUp: true, onRefused},
  );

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
