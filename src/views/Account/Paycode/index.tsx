import {PublicApi} from '@/api';
import type {PasswordRule} from '@/components/NewPassword';
import {NewPasswordPage} from '../NewPasswordPage';

/** Payments take digits alone. Which of them are too simple, the gateway says. */
const PAY_PASSWORD: PasswordRule = {
  pattern: /^\d{6}$/,
  maxLength: 6,
  isNumeric: true,
  placeholder: 'formInfo.password.newPay',
  placeholderAgain: 'formInfo.password.newAgainPay',
  rule: 'formInfo.password.requirePle',
  ruleAgain: 'formInfo.password.againPay',
  different: 'formInfo.password.differentPay',
};

export default function Paycode() {
  return (
    <NewPasswordPage
      rule={PAY_PASSWORD}
      save={payPassword => PublicApi.postMemberMobileSecurityPayUpdate({payPassword})}
    />
  );
}
