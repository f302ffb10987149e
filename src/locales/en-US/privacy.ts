import type {privacy as model} from '../zh-CN/privacy';

export const privacy: Record<keyof typeof model, string> = {
  'privacy.title': 'Privacy Policy',
  'privacy.agree': 'Agree',
  'privacy.disagree': 'Disagree',
  'privacy.exit': 'Exit',
  'privacy.longTips':
    'Welcome to Velmora! Your personal information and your privacy matter to us. Before you use Velmora, please read carefully and make sure you understand all of',
  'privacy.longTipsFooter': '.',
  'privacy.youcanread': 'You can read',
  'privacy.moreDetail':
    ' to learn more. If you agree, please tap Agree to start using our products and services. We do our best to keep your personal information safe.',
  'privacy.needAgree': 'You need to agree to this privacy policy to continue',
  'privacy.readAgain': 'You can read',
  'privacy.full': ' in full once more',
};
