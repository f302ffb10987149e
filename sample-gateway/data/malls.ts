/** The malls of the platform's one site. */
export const ENTERPRISE_MALL = 88;
export const CLIENT_MALL = 89;
export const SELF_MALL = 90;
export const CHANNEL_MALL = 91;
export const POINTS_MALL = 92;

/** The merchants that the self-operated mall consists of. */
export const merchants = [
  {
    id: 901,
    memberId: 3101,
    memberRoleId: 3301,
    memberName: '宁波海岚电器有限公司',
    name: '海岚电器自营店',
    logoUrl: '/pictures/mall/901.svg',
    property: 3,
    shopRuleDetailId: 9010,
  },
  {
    id: 902,
    memberId: 3102,
    memberRoleId: 3302,
    memberName: '苏州素织家居有限公司',
    name: '素织家居自营店',
    logoUrl: '/pictures/mall/902.svg',
    property: 3,
    shopRuleDetailId: 9020,
  },
];

const mall = (id: number, name: string, type: number, more: object = {}) => ({
  id,
  name,
  logoUrl: `/pictures/mall/${id}.svg`,
  type,
  property: 1,
  self: 0,
  memberOperate: 0,
  isDefault: 0,
  environment: 4,
  siteId: 1,
  selfBusinessShopListRespVOS: [] as typeof merchants,
  ...more,
});

export const malls = [
  mall(ENTERPRISE_MALL, '维洛企业采购商城', 1, {isDefault: 1}),
  mall(CLIENT_MALL, '维洛优选商城', 1, {property: 2}),
  mall(SELF_MALL, '维洛自营商城', 1, {
    property: 3,
    self: 1,
    memberOperate: 1,
    selfBusinessShopListRespVOS: merchants,
  }),
  mall(CHANNEL_MALL, '维洛渠道商城', 3),
  mall(POINTS_MALL, '维洛积分商城', 2),
];

/** Members who sell on through a channel mall of their own. */
export const channels = [
  {memberId: 3151, roleId: 3351, memberName: '华东渠道服务中心', logo: '/pictures/icon/globe-0.svg'},
  {memberId: 3152, roleId: 3352, memberName: '华南渠道服务中心', logo: '/pictures/icon/globe-2.svg'},
];
