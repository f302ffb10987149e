import {PublicApi} from '@/api';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {useSecurityChange} from '../useSecurityChange';

/** Gives the account another phone number. */
export function NewPhone() {
  const {userStore} = useStores();
  const {entries, entry, blame, forgive} = useEntries({phone: NO_NUMBER, smsCode: ''});
  const {phone: number, smsCode} = entries;
  const onRefused = (why: string) => blame('smsCode', why);

  const [save] = useSecurityChange(PublicApi.postMemberMobileSecurityPhoneUpdate, {
    isInProfile: true,
    onRefused,
  });
  const [submit, isSending] = useSave(
    async () => {
      const fault = phoneFault(number, 'formInfo.phone.ple');
      if (fault) return blame('phone', fault);
      if (!smsCode) return blame('smsCode', formatMessage({id: 'formInfo.yzm.ple'}));
      if (number.phone === userStore.userInfo?.phone)
        return blame('phone', formatMessage({id: 'formInfo.phone.same'}));
      forgive();
      const {phone, countryCode} = number;
      const body = {phone, smsCode, countryCode};
      const check = await PublicApi.postMemberMobileSecurityPhoneSmsCheckNew(body);
      return check.code === CODE_SUCCESS ? () => save(body) : check;
    },
    {looksUp: true, onRefused},
  );

  return (
    <FormPage title={formatMessage({id: 'formInfo.phone.newTitle'})} isBusy={isSending}>
      <PhoneField {...entry('phone')} placeholder={formatMessage({id: 'formInfo.phone.ple'})} />
      <SmsCodeField
        number={number}
        send={PublicApi.postMemberMobileSecurityPhoneSmsTonew}
        whenEmpty="formInfo.phone.new"
        onPhoneFault={text => blame('phone', text)}
        {...entry('smsCode')}
        placeholder={formatMessage({id: 'formInfo.yzm.ple'})}
        onSubmitEditing={submit}
      />
      <MainButton onPress={submit}>{formatMessage({id: 'formInfo.btn.sure'})}</MainButton>
    </FormPage>
  );
}
