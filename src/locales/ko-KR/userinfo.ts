import type {userinfo as model} from '../zh-CN/userinfo';

export const userinfo: Record<keyof typeof model, string> = {
  'userinfo.tuichudenglu': '로그아웃',
  'userinfo.gerenziliao': '개인정보',
  'userinfo.bangdingshoujihao': '휴대전화 번호 묶기',
  'userinfo.dengluzhanghao': '로그인 계정',
  'userinfo.suoshuzuzhiji': '소유 조직',
  'userinfo.shenfenzheng': 'ID',
  'userinfo.youxiang': '사서함',
  'userinfo.zanwu': '아무것도',
  'userinfo.tuichuchenggong': '성공적으로 종료',
  'userinfo.changePhoto': '프로필 사진 변경',
};
