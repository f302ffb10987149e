import type {privacy as model} from '../zh-CN/privacy';

export const privacy: Record<keyof typeof model, string> = {
  'privacy.title': '프라이버시 프로토콜',
  'privacy.agree': '동의하다',
  'privacy.disagree': '동의하지 않다',
  'privacy.exit': '응용 프로그램 종료',
  'privacy.longTips':
    'Velmora를 이용해 주셔서 감사합니다! 저희는 귀하의 개인 정보와 프라이버시 보호를 매우 중시합니다. Velmora 서비스를 사용하기 전에 반드시 신중하게 읽고 충분히 이해해 주십시오',
  'privacy.longTipsFooter': '각 조항.',
  'privacy.youcanread': '다음 문서에서 ',
  'privacy.moreDetail':
    '자세한 내용을 보십시오.귀하가 동의하신다면 동의를 클릭하여 저희 제품과 서비스를 받아 주십시오. 저희는 귀하의 개인정보를 보호하기 위해 최선을 다하겠습니다.',
  'privacy.needAgree': '귀하는 본 프라이버시 정책에 동의해야만 계속 사용할 수 있습니다',
  'privacy.readAgain': '다시 보기',
  'privacy.full': '전체 텍스트',
};
