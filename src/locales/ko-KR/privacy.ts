import type {privacy as model} from '../zh-CN/privacy';

export const privacy: Record<keyof typeof model, string> = {
  'privacy.title': '개인정보 보호정책',
  'privacy.agree': '동의',
  'privacy.disagree': '동의 안 함',
  'privacy.exit': '앱 종료',
  'privacy.longTips':
    'Velmora를 이용해 주셔서 감사합니다! 저희는 귀하의 개인정보 보호를 매우 중요하게 생각합니다. 서비스를 이용하기 전에',
  'privacy.longTipsFooter': '의 모든 조항을 꼼꼼히 읽고 충분히 이해해 주세요.',
  'privacy.youcanread': '자세한 내용은',
  'privacy.moreDetail':
    '에서 확인할 수 있습니다. 동의하시면 동의를 눌러 제품과 서비스를 이용하세요. 저희는 귀하의 개인정보를 안전하게 보호하기 위해 최선을 다하겠습니다.',
  'privacy.needAgree': '개인정보 보호정책에 동의해야 계속 이용할 수 있습니다',
  'privacy.readAgain': '언제든지',
  'privacy.full': ' 전문을 다시 볼 수 있습니다',
};
