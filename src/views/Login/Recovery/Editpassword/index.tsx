import {useEffect, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import {FormPage} from '@/components/FormPage';
import {Toast} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {ACCOUNT_PASSWORD, NewPasswordFields, useNewPassword} from '@/components/NewPassword';
import {type Theme, useStyles} from '@/components/theme';
import {decryptedByAES, encryptedByAES} from '@/services/cipher';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import type {LoginParams} from '../../routes';
import {useReturnToLogin} from '../../useReturnToLogin';

/** How long the good news stays on screen. */
const PAUSE = 2000;

function reset(params: LoginParams['Editpassword'], newPassword: string) {
  const password = encryptedByAES(newPassword);
  // Unlike every call before it, this one takes the number as it is.
  return 'phone' in params
    ? PublicApi.postMemberMobileRegisterResetSms({...params, phone: decryptedByAES(params.phone), password})
    : PublicApi.postMemberMobileRegisterResetEmail({...params, password});
}

/** Last step to a new password, which then opens the login. */
export default function Editpassword({route}: PageProps<LoginParams, 'Editpassword'>) {
  const styles = useStyles(createStyles);
  const returnToLogin = useReturnToLogin();
  const password = useNewPassword(ACCOUNT_PASSWORD);
  const [isDone, setIsDone] = useState(false);

  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(returnToLogin, PAUSE);
    return () => clearTimeout(timer);
  }, [isDone, returnToLogin]);

  const [submit, isSending] = useSubmit(async () => {
    const newPassword = password.read();
    if (!newPassword || isDone) return;
    const {code, message} = await reset(route.params, newPassword);
    if (code !== CODE_SUCCESS) {
      Toast.show(message);
      return;
    }
    Toast.show(formatMessage({id: 'login.password.success'}));
    setIsDone(true);
  });

  return (
    <FormPage title={formatMessage({id: 'login.password.ple_new'})} isBusy={isSending}>
      <NewPasswordFields password={password} onSubmit={submit} />
      {!password.entry('password').error && (
        <Text style={styles.rule}>{formatMessage({id: 'login.password.Require'})}</Text>
      )}
      <MainButton onPress={submit}>{formatMessage({id: 'login.btn.sure'})}</MainButton>
    </FormPage>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    rule: {marginTop: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
