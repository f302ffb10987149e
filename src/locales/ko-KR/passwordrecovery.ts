import type {passwordrecovery as model} from '../zh-CN/passwordrecovery';

export const passwordrecovery: Record<keyof typeof model, string> = {
  'passwordrecovery.phone': '전화번호를 입력하세요',
  'passwordrecovery.email': '이메일을 입력하세요',
  'passwordrecovery.email2': '이메일 계정을 입력하세요',
  'passwordrecovery.retrieve-phone': '휴대전화 번호로 비밀번호 재설정',
  'passwordrecovery.retrieve-email': '이메일로 비밀번호 재설정',
  'passwordrecovery.newxt': '다음',
};
