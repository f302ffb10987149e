import {PublicApi} from '@/api';
import {encryptedByAES} from '@/services/cipher';
import type {ApiReply} from '@/services/request';
import type {AccountParams, SecurityChange} from '../routes';

type Way = AccountParams['capture']['verify']['name'];
type Proof = {
  /** Has a code sent to the account's own phone or mail address. */
  send?: () => Promise<ApiReply>;
  check: (code: string) => Promise<ApiReply>;
};

const byPayPassword: Proof = {
  check: code => PublicApi.postMemberMobileSecurityPayCheck({payPassword: encryptedByAES(code)}),
};

/** How a member proves who he is, by what he is about to change. */
export const PROOFS: Record<SecurityChange, Record<Way, Proof>> = {
  password: {
    phone: {
      send: () => PublicApi.postMemberMobileSecurityPswSms(),
      check: smsCode => PublicApi.postMemberMobileSecurityPswSmsCheck({smsCode}),
    },
    email: {
      send: () => PublicApi.postMemberMobileSecurityPswEmail(),
      check: smsCode => PublicApi.postMemberMobileSecurityPswEmailCheck({smsCode}),
    },
    paycode: byPayPassword,
  },
  email: {
    phone: {
      send: () => PublicApi.postMemberMobileSecurityEmailSms(),
      check: smsCode => PublicApi.postMemberMobileSecurityEmailSmsCheck({smsCode}),
    },
    email: {
      send: () => PublicApi.postMemberMobileSecurityEmailEmail(),
      check: smsCode => PublicApi.postMemberMobileSecurityEmailEmailCheck({smsCode}),
    },
    paycode: byPayPassword,
  },
  phone: {
    phone: {
      send: () => PublicApi.postMemberMobileSecurityPhoneSms(),
      check: smsCode => PublicApi.postMemberMobileSecurityPhoneSmsCheck({smsCode}),
    },
    email: {
      send: () => PublicApi.postMemberMobileSecurityPhoneEmail(),
      check: smsCode => PublicApi.postMemberMobileSecurityPhoneEmailCheck({smsCode}),
    },
    paycode: byPayPassword,
  },
};
