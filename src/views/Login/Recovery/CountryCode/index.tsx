import {useState} from 'react';
import {Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {CodeInput} from '@/components/CodeInput';
import {FormPage} from '@/components/FormPage';
import {FieldMessage} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {LoginParams} from '../../routes';
import createStyles from './styles';

type Account = LoginParams['CountryCode'];

function check(account: Account, smsCode: string) {
  if (account.type === 'mail') {
    return PublicApi.postMemberMobileRegisterPswEmailCheck({email: account.email, smsCode});
  }
  const {countryCode, phone} = account;
  return PublicApi.postMemberMobileRegisterPswSmsCheck({countryCode, phone, smsCode});
}

function sendAgain(account: Account) {
  if (account.type === 'mail') return PublicApi.postMemberMobileRegisterPswEmail({email: account.email});
  const {countryCode, phone} = account;
  return PublicApi.postMemberMobileRegisterPswSms({countryCode, phone});
}

/** Second step to a new password: the code that has been sent to the account's phone or by mail. */
export default function CountryCode({route}: PageProps<LoginParams, 'CountryCode'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const account = route.params;
  const [smsCode, setSmsCode] = useState('');
  const [fault, setFault] = useState('');

  const [submit, isSending] = useSave(
    () => {
      if (!smsCode) return setFault(formatMessage({id: 'login.tips.codePle'}));
      setFault('');
      return check(account, smsCode);
    },
    {
      looksUp: true,
      onRefused: setFault,
      next: () => {
        const owner = account.type === 'mail' ? {email: account.email} : {phone: account.phone};
        navigation.navigate('Editpassword', {...owner, smsCode});
      },
    },
  );

  const [resend] = useSave(() => sendAgain(account), {
    success: formatMessage({
      id: account.type === 'mail' ? 'login.tips.sendAgainSuccess' : 'login.tips.sendSuccess',
    }),
  });

  return (
    <FormPage title={formatMessage({id: 'login.tips.codeGetPle'})} isBusy={isSending}>
      <CodeInput
        autoFocus
        boxStyleActive={styles.activeBox}
        cursorStyle={styles.cursor}
        onFinish={code => {
          setSmsCode(code);
          setFault('');
        }}
        onSubmit={submit}
      />
      <View style={styles.fault}>
        <FieldMessage>{fault}</FieldMessage>
      </View>
      <MainButton onPress={submit}>{formatMessage({id: 'login.tips.next'})}</MainButton>
      <Text style={styles.resend}>
        {formatMessage({id: 'login.tips.codeFail'})}
        <Text accessibilityRole="button" onPress={resend} style={styles.link}>
          {formatMessage({id: 'login.tips.againClick'})}
        </Text>
      </Text>
    </FormPage>
  );
}
