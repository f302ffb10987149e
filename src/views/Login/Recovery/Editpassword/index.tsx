import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {ACCOUNT_PASSWORD, NewPasswordFields, useNewPassword} from '@/components/NewPassword';
import {type Theme, useStyles} from '@/components/theme';
import {decryptedByAES, encryptedByAES} from '@/services/cipher';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useReturnToLogin} from '@/services/useReturnToLogin';
import {useSave} from '@/services/useSave';
import type {LoginParams} from '../../routes';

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

  const [submit, isSending] = useSave(
    () => {
      const newPassword = password.read();
      return newPassword ? reset(route.params, newPassword) : undefined;
    },
    {success: formatMessage({id: 'login.password.success'}), next: returnToLogin, after: 2},
  );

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
