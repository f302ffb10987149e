import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {AgreementLine} from '@/components/AgreementLinks/AgreementLine';
import {Dialog} from '@/components/Dialog';
import {EntryLine} from '@/components/EntryLine';
import {useEntries} from '@/components/EntryLine/useEntries';
import {FormPage} from '@/components/FormPage';
import {Toast} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {
  ACCOUNT_PASSWORD,
  NewPasswordFields,
  type PasswordRule,
  useNewPassword,
} from '@/components/NewPassword';
import {NO_NUMBER, PhoneField, phoneFault, SmsCodeField} from '@/components/PhoneField';
import {StepBar} from '@/components/StepBar';
import {type Theme, useStyles} from '@/components/theme';
import {encryptedByAES} from '@/services/cipher';
import {PATTERN_MAPS} from '@/services/patterns';
import {CODE_SUCCESS, failureText} from '@/services/request';
import {REGISTER_DATA, removeAsyncStorage, setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useReturnToLogin} from '@/services/useReturnToLogin';
import {useSubmit} from '@/services/useSubmit';
import {useEntered} from '@/services/useUnsent';
import type {RegisterData} from '../JumpLike';
import {useNextStep} from '../useNextStep';

const PASSWORD: PasswordRule = {
  ...ACCOUNT_PASSWORD,
  placeholder: 'register.password.placeholder',
  placeholderAgain: 'register.password1.placeholder',
  rule: 'register.show.5',
  ruleAgain: 'register.show.6',
  different: 'register.show.7',
};

/** First step to a new account: its phone number and its password. */
export default function Register() {
  const styles = useStyles(createStyles);
  const returnToLogin = useReturnToLogin();
  const goOn = useNextStep();
  const unsent = useEntered({phone: NO_NUMBER, email: ''});
  const {entries, entry, blame, forgive} = useEntries({...unsent.value, smsCode: ''});
  unsent.value = {phone: entries.phone, email: entries.email};
  const password = useNewPassword(PASSWORD);
  const [isAgreed, setIsAgreed] = useState(false);
  useForgetHandedOn();

  /** What was entered, or nothing when something is wrong with it, which then shows. */
  function read(): RegisterData | undefined {
    const {phone: number, smsCode} = entries;
    const email = entries.email.trim();
    const fault = phoneFault(number, 'register.show.3');
    if (fault) return void blame('phone', fault);
    if (!smsCode) return void blame('smsCode', formatMessage({id: 'register.show.4'}));
    forgive();
    const newPassword = password.read();
    if (!newPassword) return undefined;
    if (!isAgreed) return void Toast.show(formatMessage({id: 'register.show.8'}));
    if (email && !PATTERN_MAPS.email.test(email))
      return void blame('email', formatMessage({id: 'register.email.wrong'}));
    const {phone, countryCode} = number;
    return {phone, smsCode, password: encryptedByAES(newPassword), email, countryCode};
  }

  const [submit, isSending] = useSubmit(async () => {
    const entered = read();
    if (!entered) return;
    const {countryCode, phone} = entered;
    // A refusal means that the number has an account; only a failure is left to tell.
    const check = await PublicApi.getMemberMobileRegisterPhoneCheck(
      {countryCode, phone},
      {showError: false},
    ).catch(failureText);
    if (typeof check === 'string') return () => Toast.show(check);
    if (check.code !== CODE_SUCCESS)
      return () =>
        Dialog.info({
          content: formatMessage({id: 'register.modalTitle'}),
          cancelText: formatMessage({id: 'register.cancel'}),
          okText: formatMessage({id: 'register.loginButton'}),
          onOk: returnToLogin,
        });
    return async () => {
      await setAsyncStorage(REGISTER_DATA, entered);
      await goOn(1);
    };
  });

  return (
    <FormPage title={formatMessage({id: 'register.title'})} steps={<StepBar step={1} />} isBusy={isSending}>
      <PhoneField {...entry('phone')} placeholder={formatMessage({id: 'register.phone.placeholder'})} />
      <SmsCodeField
        isEncrypted
        number={entries.phone}
        send={PublicApi.postMemberMobileRegisterSms}
        onPhoneFault={text => blame('phone', text)}
        {...entry('smsCode')}
        placeholder={formatMessage({id: 'register.smsCode.placeholder'})}
      />
      <NewPasswordFields password={password} onSubmit={submit} />
      <Text style={styles.tip}>{formatMessage({id: 'register.tip'})}</Text>
      <EntryLine
        {...entry('email')}
        placeholder={formatMessage({id: 'register.email.placeholder'})}
        inputMode="email"
        autoComplete="email"
        textContentType="emailAddress"
        onSubmitEditing={submit}
      />
      <View style={styles.agreement}>
        <AgreementLine
          text={formatMessage({id: 'register.agreementTip'})}
          isAgreed={isAgreed}
          onChange={setIsAgreed}
        />
      </View>
      <MainButton onPress={submit}>{formatMessage({id: 'register.submitText'})}</MainButton>
      <Text accessibilityRole="button" onPress={returnToLogin} style={styles.login}>
        {formatMessage({id: 'register.login'})}
      </Text>
    </FormPage>
  );
}

/** The later steps read the password from the phone's storage. It outlives no registration. */
function useForgetHandedOn() {
  useEffect(() => {
    const forget = () => void removeAsyncStorage(REGISTER_DATA);
    forget();
    return forget;
  }, []);
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tip: {marginTop: margins['margin-xs'], fontSize: 12, lineHeight: 18, color: fonts.black3},
    agreement: {marginTop: margins['margin-m']},
    login: {
      alignSelf: 'center',
      padding: paddings['padding-m'],
      fontSize: 14,
      lineHeight: 20,
      color: colors.primary,
    },
  });
