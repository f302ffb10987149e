import type {userinfo as model} from '../zh-CN/userinfo';

export const userinfo: Record<keyof typeof model, string> = {
  'userinfo.tuichudenglu': 'Logout',
  'userinfo.gerenziliao': 'Personal information',
  'userinfo.bangdingshoujihao': 'Linked mobile number',
  'userinfo.dengluzhanghao': 'Login account',
  'userinfo.suoshuzuzhiji': 'Organization',
  'userinfo.shenfenzheng': 'ID card',
  'userinfo.youxiang': 'Email',
  'userinfo.zanwu': 'None',
  'userinfo.tuichuchenggong': 'Logged out successfully',
  'userinfo.changePhoto': 'Change profile photo',
};
