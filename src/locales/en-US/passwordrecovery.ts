import type {passwordrecovery as model} from '../zh-CN/passwordrecovery';

export const passwordrecovery: Record<keyof typeof model, string> = {
  'passwordrecovery.phone': 'Please enter your phone number',
  'passwordrecovery.email': 'Please enter your email',
  'passwordrecovery.email2': 'Please enter your email account',
  'passwordrecovery.retrieve-phone': 'Reset password by mobile number',
  'passwordrecovery.retrieve-email': 'Reset password by email',
  'passwordrecovery.newxt': 'Next',
};
