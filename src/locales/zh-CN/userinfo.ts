export const userinfo = {
  'userinfo.tuichudenglu': '退出登录',
  'userinfo.gerenziliao': '个人资料',
  'userinfo.bangdingshoujihao': '绑定手机号',
  'userinfo.dengluzhanghao': '登录账号',
  'userinfo.suoshuzuzhiji': '所属组织机构',
  'userinfo.shenfenzheng': '身份证',
  'userinfo.youxiang': '邮箱',
  'userinfo.zanwu': '暂无',
  'userinfo.tuichuchenggong': '退出成功',
  'userinfo.changePhoto': '更换头像',
};
