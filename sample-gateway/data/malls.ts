import {merchantOwners} from './owners';

export const ENTERPRISE_MALL = 88;
export const CLIENT_MALL = 89;
export const SELF_MALL = 90;
export const CHANNEL_MALL = 91;
export const POINTS_MALL = 92;
/** A second mall for businesses, and one more for consumers, to change to. */
export const INDUSTRY_MALL = 93;
export const OUTLET_MALL = 94;

/** The merchants that the self-operated mall consists of. Each has an id of its own for calls. */
export const merchants = merchantOwners.map(({roleId, memberId, memberName, name, logo}, index) => ({
  id: 901 + index,
  memberId,
  memberRoleId: roleId,
  memberName,
  name,
  logoUrl: logo,
  property: 3,
  shopRuleDetailId: 9010 + index * 10,
}));

/** The malls of one merchant: its shop, and the sale for its regular customers. */
export const merchantMalls = merchants.flatMap(({shopRuleDetailId, name, logoUrl, memberId, memberRoleId}) =>
  [name, `${name.slice(0, 4)}内购会`].map((mallName, index) => ({
    id: shopRuleDetailId + index,
    shopId: shopRuleDetailId + index,
    shopRuleDetailId: shopRuleDetailId + index,
    name: mallName,
    logoUrl,
    memberId,
    memberRoleId,
    memberOperate: 1,
  })),
);

/** A self-operated mall goes by its own id, or by those of the merchant chosen in it. */
export const isSelfOperated = (id: number) =>
  id === SELF_MALL ||
  merchants.some(merchant => merchant.id === id) ||
  merchantMalls.some(mall => mall.id === id);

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
  mall(INDUSTRY_MALL, '维洛工业品商城', 1),
  mall(OUTLET_MALL, '维洛特卖会场', 1, {property: 2}),
];

/**
 * The sites that the app may choose a mall from. It can tell malls by their kind only, so there is one of each; for
 * businesses and consumers it is the enterprise mall, unless another is wanted.
 */
export const mallChoice = (id = ENTERPRISE_MALL) => [
  {
    id: 1,
    name: 'Velmora商城',
    shopVOS: malls.filter(mall => [id, CHANNEL_MALL, POINTS_MALL].includes(mall.id)),
  },
];
