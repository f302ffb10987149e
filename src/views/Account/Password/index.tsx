import {PublicApi} from '@/api';
import {ACCOUNT_PASSWORD, type PasswordRule} from '@/components/NewPassword';
import {NewPasswordPage} from '../NewPasswordPage';

const LOGIN_PASSWORD: PasswordRule = {
  ...ACCOUNT_PASSWORD,
  placeholder: 'formInfo.password.ple',
  placeholderAgain: 'formInfo.password.again',
  rule: 'formInfo.password.require',
  ruleAgain: 'formInfo.password.again',
  different: 'formInfo.password.different',
};

export default function Password() {
  return (
    <NewPasswordPage
      rule={LOGIN_PASSWORD}
      save={password => PublicApi.postMemberMobileSecurityPswUpdate({password})}
    />
  );
}
