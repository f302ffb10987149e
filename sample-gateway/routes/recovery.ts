import {post} from '../route';
import {checkCode, sendCode, useCode} from '../state/codes';
import {checkPhone, decrypt, findByMail, findByPhone, readPassword} from '../state/members';

/** A phone number is hidden on its way, but for the last step. */
const PHONE = {phone: 'text', countryCode: 'text'} as const;
/** The way to a new password: by a code sent to the phone or by mail. */
export const recoveryRoutes = [
  post('/member/mobile/register/psw/phone/check', PHONE, ({phone}, call) => {
    checkPhone(decrypt(phone));
    findByPhone(decrypt(phone), call);
  }),
  post('/member/mobile/register/psw/sms', PHONE, ({phone}, call) => {
    sendCode(findByPhone(decrypt(phone), call).phone, call);
  }),
  post('/member/mobile/register/psw/sms/check', {...PHONE, smsCode: 'text'}, ({phone, smsCode}, call) => {
    checkCode(decrypt(phone), smsCode, call);
  }),
  post('/member/mobile/register/psw/email', {email: 'text'}, ({email}, call) => {
    sendCode(findByMail(email, call).mail, call);
  }),
  post(
    '/member/mobile/register/psw/email/check',
    {email: 'text', smsCode: 'text'},
    ({email, smsCode}, call) => {
      checkCode(email, smsCode, call);
    },
  ),
  post(
    '/member/mobile/register/reset/sms',
    {phone: 'text', smsCode: 'text', password: 'text'},
    ({phone, smsCode, password}, call) => {
      checkPhone(phone);
      const newPassword = readPassword(password);
      useCode(phone, smsCode, call);
      findByPhone(phone, call).password = newPassword;
    },
  ),
  post(
    '/member/mobile/register/reset/email',
    {email: 'text', smsCode: 'text', password: 'text'},
    ({email, smsCode, password}, call) => {
      const newPassword = readPassword(password);
      useCode(email, smsCode, call);
      findByMail(email, call).password = newPassword;
    },
  ),
];
