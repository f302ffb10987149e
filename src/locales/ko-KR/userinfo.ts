import type {userinfo as model} from '../zh-CN/userinfo';

export const userinfo: Record<keyof typeof model, string> = {
  'userinfo.tuichudenglu': '로그아웃',
  'userinfo.gerenziliao': '개인정보',
  'userinfo.bangdingshoujihao': '등록된 휴대전화 번호',
  'userinfo.dengluzhanghao': '로그인 계정',
  'userinfo.suoshuzuzhiji': '소속 조직',
  'userinfo.shenfenzheng': '신분증',
  'userinfo.youxiang': '이메일',
  'userinfo.zanwu': '없음',
  'userinfo.tuichuchenggong': '로그아웃되었습니다',
  'userinfo.changePhoto': '프로필 사진 변경',
};
