import type {privacy as model} from '../zh-CN/privacy';

export const privacy: Record<keyof typeof model, string> = {
  'privacy.title': 'privacy',
  'privacy.agree': 'agree',
  'privacy.disagree': 'disagree',
  'privacy.exit': 'exit',
  'privacy.longTips':
    'Welcome to Velmora! We attach great importance to your personal information and privacy protection. Before you use Velmora service, please read it carefully and fully understand it',
  'privacy.longTipsFooter': 'Articles.',
  'privacy.youcanread': 'you can read',
  'privacy.moreDetail':
    'Learn more. If you agree, please click agree to start accepting our products and services. We will do our best to protect your personal information security.',
  'privacy.needAgree': 'You need to agree to this privacy policy before you can continue to use it',
  'privacy.readAgain': 'You can view it again',
  'privacy.full': 'full text',
};
