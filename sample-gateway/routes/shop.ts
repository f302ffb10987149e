import {firstRights, levelOf} from '../data/levels';
import {type Owner, ownerRecord, owners} from '../data/owners';
import {type Shop, shopProfile, shops} from '../data/shops';
import {shopTemplate} from '../data/templates/shops';
import {type Call, get, memberGet, memberPost, page, Refusal} from '../route';
import {collectedShops, collectShop} from '../state/collection';
import {accounts, companyOf} from '../state/members';
import {platformAccount} from '../state/pointsAccounts';
import {pointsHistory, STANDING, standingOf} from '../state/standings';

const UPPER = {upperMemberId: 'id', upperRoleId: 'id'} as const;
const OWNER = {memberId: 'id', roleId: 'id'} as const;

/** A channel knows its shops by their members. */
function shopBy(id: number): Shop {
  const shop = shops.find(shop => shop.id === id || shop.memberId === id);
  if (!shop) throw new Refusal('店铺不存在或已关闭');
  return shop;
}

/** The owner of a shop, or of a whole mall. */
function upperMember(memberId: number): Shop | Owner {
  const found = [...shops, ...owners].find(owner => owner.memberId === memberId);
  if (!found) throw new Refusal('商家不存在');
  return found;
}

const recordOf = (owner: Shop | Owner, call: Call) =>
  'departments' in owner
    ? ownerRecord(owner)
    : {...shopProfile(owner), collectStatus: collectedShops(call).includes(owner.id)};

/** How applying is offered to somebody of each standing; a member has nothing to apply for. */
const OFFERS: Record<number, string> = {
  [STANDING.none]: '立即加入',
  [STANDING.underReview]: '审核中',
  [STANDING.rejected]: '重新申请',
};

const field = (fieldName: string, fieldLocalName: string, fieldRemark: string) => ({
  fieldName,
  fieldLocalName,
  fieldCNName: fieldLocalName,
  fieldType: 'string',
  fieldLength: 50,
  fieldEmpty: 0,
  fieldRemark,
});

const applicationForm = (answers: Record<string, unknown> = {}) => [
  {
    groupName: '申请信息',
    elements: [
      field('contactName', '联系人', '请填写采购负责人的姓名'),
      field('contactPhone', '联系电话', '用于通知审核结果'),
      field('purpose', '采购用途', '例如办公采购、门店销售'),
    ].map(entry => ({...entry, fieldValue: answers[entry.fieldName]})),
  },
];

/** Puts an application in, or a rejected one in anew. */
function apply(upperMemberId: number, answers: Record<string, unknown>, call: Call) {
  const standing = standingOf(upperMember(upperMemberId).memberId, call);
  if (standing.status === STANDING.underReview) throw new Refusal('申请正在审核中，请勿重复提交');
  if (standing.status === STANDING.member) throw new Refusal('您已经是会员了');
  if (!String(answers.contactName ?? '').trim()) throw new Refusal('请填写联系人');
  Object.assign(standing, {status: STANDING.underReview, msg: undefined, answers});
}

const APPLICATION = {...UPPER, status: 'number', depositDetails: 'record'} as const;

export const shopRoutes = [
  get('/template/mobile/memberShopMobile/findById', {id: 'id'}, ({id}, call) => recordOf(shopBy(id), call)),
  get('/template/mobile/memberShopMobile/findByMemberIdAndRoleId', OWNER, ({memberId}, call) =>
    recordOf(upperMember(memberId), call),
  ),
  get(
    '/template/mobile/memberShopMobile/memberShopMain',
    {siteId: 'id', shopId: 'id', storeId: 'id'},
    ({storeId}, call) => {
      const shop = shopBy(storeId);
      return {...recordOf(shop, call), adornContent: shopTemplate(shop)};
    },
  ),
  memberPost(
    '/template/mobile/memberShopMobile/collect',
    {id: 'number', status: 'flag'},
    ({id, status}, call) => collectShop(shopBy(id).id, status, call),
  ),

  get('/member/mobile/business/detail/tag', OWNER, ({memberId}, call) => {
    const buyer = accounts(call).find(member => member.memberId === memberId);
    if (buyer) return companyOf(buyer);
    const {memberName} = upperMember(memberId);
    const {status} = standingOf(memberId, call);
    return {
      name: memberName,
      legalPersonName: ['王建国', '李文静', '赵海涛'][memberId % 3],
      registeredCapital: `${(memberId % 9) + 1}000万元人民币`,
      establishmentDate: `20${10 + (memberId % 10)}-0${(memberId % 8) + 1}-18`,
      unifiedCreditCode: `91330200MA2${memberId}X7K`,
      outerStatus: [-1, 1, 3, 2][status],
    };
  }),

  get('/member/mobile/info/apply/condition', UPPER, ({upperMemberId}, call) => {
    const {status, msg} = standingOf(upperMember(upperMemberId).memberId, call);
    return {status, msg, show: status !== STANDING.member, disabled: false, value: OFFERS[status] ?? ''};
  }),
  get('/member/mobile/info/apply/rights', UPPER, () => firstRights),
  memberGet('/member/mobile/info/apply/deposit/detail', {...UPPER, status: 'id?'}, () => applicationForm()),
  memberGet('/member/mobile/info/deposit/detail', {...UPPER, status: 'id?'}, ({upperMemberId}, call) => ({
    groups: applicationForm(standingOf(upperMemberId, call).answers),
  })),
  memberPost('/member/mobile/info/apply', APPLICATION, ({upperMemberId, depositDetails}, call) =>
    apply(upperMemberId, depositDetails, call),
  ),
  memberPost(
    '/member/mobile/info/deposit/detail/update',
    APPLICATION,
    ({upperMemberId, depositDetails}, call) => apply(upperMemberId, depositDetails, call),
  ),

  memberGet('/member/mobile/info/shop/level/right/basic', UPPER, ({upperMemberId, upperRoleId}, call) => {
    const owner = upperMember(upperMemberId);
    const {score, points, cashback} = standingOf(upperMemberId, call);
    return {
      ...levelOf(score),
      sumReturnMoney: cashback,
      currentPoint: points,
      logo: recordOf(owner, call).logo,
      upperMemberId,
      upperRoleId,
    };
  }),
  memberGet(
    '/member/mobile/info/detail/level/right/basic',
    {shopType: 'id', shopProperty: 'id', upperMemberId: 'id?', upperRoleId: 'id?'},
    ({upperMemberId, upperRoleId}, call) => ({
      ...levelOf(4200),
      sumReturnMoney: 1580.6,
      currentPoint: (upperMemberId ? standingOf(upperMemberId, call) : platformAccount(call)).points,
      logo: '/pictures/mall/88.svg',
      upperMemberId,
      upperRoleId,
    }),
  ),
  memberGet(
    '/member/mobile/lrc/right/shop/detail/page',
    {...UPPER, current: 'id', pageSize: 'id', type: 'id'},
    ({upperMemberId, type, ...paging}, call) => {
      const standing = standingOf(upperMember(upperMemberId).memberId, call);
      const wanted = pointsHistory(standing).filter(({score}) => !type || score > 0 === (type === 1));
      return {...page(wanted, paging), currentPoint: standing.points};
    },
  ),
  get('/order/mobile/common/balance/type/find', {}, () => ({status: true})),
];
