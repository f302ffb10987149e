import {StyleSheet, Text} from 'react-native';
import {FormPage} from '@/components/FormPage';
import {MainButton} from '@/components/MainButton';
import {NewPasswordFields, type PasswordRule, useNewPassword} from '@/components/NewPassword';
import {type Theme, useStyles} from '@/components/theme';
import {encryptedByAES} from '@/services/cipher';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSecurityChange} from './useSecurityChange';

type Props = {
  rule: PasswordRule;
  /** Takes the password encrypted. */
  save: (password: string) => Promise<ApiReply>;
};

/** Asks for a new password of the account: to log in with, or to pay with. */
export function NewPasswordPage({rule, save}: Props) {
  const styles = useStyles(createStyles);
  const password = useNewPassword(rule);
  const [submit, isSending] = useSecurityChange(() => {
    const newPassword = password.read();
    return newPassword ? save(encryptedByAES(newPassword)) : undefined;
  });
  return (
    <FormPage title={formatMessage({id: rule.placeholder})} isBusy={isSending}>
      <NewPasswordFields password={password} onSubmit={submit} />
      {!password.entry('password').error && <Text style={styles.rule}>{formatMessage({id: rule.rule})}</Text>}
      <MainButton onPress={submit}>{formatMessage({id: 'formInfo.btn.sure'})}</MainButton>
    </FormPage>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    rule: {marginTop: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
