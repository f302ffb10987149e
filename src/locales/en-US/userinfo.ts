import type {userinfo as model} from '../zh-CN/userinfo';

export const userinfo: Record<keyof typeof model, string> = {
  'userinfo.tuichudenglu': 'Logout',
  'userinfo.gerenziliao': 'Personal Information',
  'userinfo.bangdingshoujihao': 'Bind mobile phone number',
  'userinfo.dengluzhanghao': 'Login account',
  'userinfo.suoshuzuzhiji': 'Owning organization',
  'userinfo.shenfenzheng': 'ID',
  'userinfo.youxiang': 'Mailbox',
  'userinfo.zanwu': 'Nothing',
  'userinfo.tuichuchenggong': 'Exit successfully',
  'userinfo.changePhoto': 'Change profile photo',
};
