/** A shop, the member who owns it, and the one brand that it sells. */
export type Shop = {
  id: number;
  brandId: number;
  brand: string;
  name: string;
  memberId: number;
  memberRoleId: number;
  memberName: string;
  provinceCode: string;
  cityCode: string;
  /** Colour of its sign. */
  color: string;
  creditPoint: number;
  registerYears: number;
  describe: string;
};

type Line = [brand: string, name: string, company: string, cityCode: string, color: string, describe: string];

const lines: Line[] = [
  ['海岚', '海岚电器旗舰店', '宁波海岚电器有限公司', '330200', '#1E7FD0', '专注小家电十二年，自有工厂直供。'],
  ['暖屿', '暖屿生活电器', '佛山暖屿智能科技有限公司', '440600', '#E8743B', '让家里多一点暖意的生活电器。'],
  ['云膳', '云膳厨电专营店', '佛山云膳厨具有限公司', '440600', '#C8453B', '从一碗好饭做起的厨房电器。'],
  ['极声', '极声影音旗舰店', '深圳极声声学有限公司', '440300', '#3B3F8C', '声学工程师创办的影音品牌。'],
  ['星砾', '星砾数码官方店', '深圳星砾科技有限公司', '440300', '#1F2A44', '手机与电脑，轻薄也耐用。'],
  ['迅桥', '迅桥数码专营店', '武汉迅桥通信设备有限公司', '420100', '#0C8F8F', '为行业用户定制的数码设备。'],
  ['砺工', '砺工工具旗舰店', '温州砺工机电有限公司', '330300', '#E0A100', '工地上信得过的工具。'],
  ['拓匠', '拓匠五金工具', '苏州拓匠工具有限公司', '320500', '#D2502D', '家用到专业，一箱配齐。'],
  ['固岩', '固岩工业品专营店', '青岛固岩五金有限公司', '370200', '#4B5563', '铬钒钢锻造，十年质保。'],
  ['墨与白', '墨与白文具店', '杭州墨与白文化用品有限公司', '330100', '#222B3A', '写得顺手的日常文具。'],
  ['知页', '知页纸品旗舰店', '上海知页纸业有限公司', '310100', '#6B8E4E', '好纸，留得住想法。'],
  ['简格', '简格办公用品', '无锡简格办公设备有限公司', '320200', '#4A7BD0', '企业办公用品一站配送。'],
  ['素织', '素织家纺旗舰店', '苏州素织家居有限公司', '320500', '#9A7B5B', '长绒棉与亚麻，贴近自然的家纺。'],
  ['木屿', '木屿家具生活馆', '杭州木屿家居有限公司', '330100', '#7A5A3C', '原木家具与办公座椅。'],
  ['晚灯', '晚灯照明旗舰店', '厦门晚灯照明有限公司', '350200', '#E39A2E', '给夜读的人一盏好灯。'],
  ['衣木', '衣木服饰工厂店', '广州衣木服饰有限公司', '440100', '#3E7C6B', '团体服装定制，五十件起做。'],
  ['行野', '行野户外旗舰店', '福州行野户外用品有限公司', '350100', '#4F772D', '走得更远的鞋和背包。'],
  ['逸程', '逸程服饰旗舰店', '厦门逸程服饰有限公司', '350200', '#37548C', '通勤与旅行都合身。'],
  ['云岭', '云岭茶业旗舰店', '昆明云岭茶业有限公司', '530100', '#2F7D4F', '海拔一千六百米的茶园直供。'],
  [
    '山谷里',
    '山谷里农产专营店',
    '成都山谷里农业有限公司',
    '510100',
    '#A0522D',
    '和农户一起，把当季的好味道寄给你。',
  ],
  ['麦小满', '麦小满零食铺', '长沙麦小满食品有限公司', '430100', '#F08A24', '少糖少盐的办公室零食。'],
  ['净初', '净初日化旗舰店', '上海净初日用品有限公司', '310100', '#2CA6A4', '温和配方，家庭与酒店通用。'],
  ['柔日', '柔日个护旗舰店', '广州柔日用品有限公司', '440100', '#E58FA6', '每天都用得上的柔软。'],
  ['安磐', '安磐劳保旗舰店', '济南安磐安全设备有限公司', '370100', '#D97706', '持证生产，批量可开专票。'],
  ['护帆', '护帆安全用品', '郑州护帆安全用品有限公司', '410100', '#B83227', '守护每一次平安收工。'],
  ['栖芽', '栖芽母婴旗舰店', '上海栖芽母婴用品有限公司', '310100', '#EFA38A', '新手爸妈也能放心选。'],
  ['豆丁星', '豆丁星玩具旗舰店', '广州豆丁星玩具有限公司', '440100', '#F2B705', '越玩越聪明的玩具。'],
];

export const shops: Shop[] = lines.map(([brand, name, memberName, cityCode, color, describe], index) => ({
  id: 2001 + index,
  brandId: 71 + index,
  brand,
  name,
  memberId: 4001 + index,
  memberRoleId: 4201 + index,
  memberName,
  provinceCode: `${cityCode.slice(0, 2)}0000`,
  cityCode,
  color,
  creditPoint: 480 + ((index * 137) % 500),
  registerYears: 2 + ((index * 5) % 11),
  describe,
}));

/** A shop as the app reads it. */
export const shopRecord = ({id, name, memberName, memberId, memberRoleId, ...shop}: Shop) => ({
  id,
  name,
  memberName,
  memberId,
  roleId: memberRoleId,
  logo: `/pictures/shop/${id}.svg`,
  creditPoint: shop.creditPoint,
  registerYears: shop.registerYears,
  avgTradeCommentStar: 4 + (id % 10) / 10,
  describe: shop.describe,
  status: 1,
});

/** All that a shop tells of itself on its own pages. */
export const shopProfile = (shop: Shop) => ({
  ...shopRecord(shop),
  phone: `400-820-${shop.id}`,
  address: `${shop.memberName.slice(0, 2)}市高新区创业路${shop.id % 200}号`,
  describe: `${shop.describe}${shop.memberName}成立于${2026 - shop.registerYears}年，自有仓库与质检团队，现货商品当天发出，支持企业批量采购、开具专票和售后上门。`,
  workshopPics: ['/pictures/head/appliance.svg', '/pictures/head/tools.svg', '/pictures/head/office.svg'],
  honorPics: ['/pictures/tile/office.svg', '/pictures/tile/safety.svg', '/pictures/tile/home.svg'],
  promotionPic: '/pictures/screen/points.svg',
});

export const brands = shops.map(({brandId: id, brand: name}) => ({
  id,
  name,
  logoUrl: `/pictures/brand/${id}.svg`,
}));
