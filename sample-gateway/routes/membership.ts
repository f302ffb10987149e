import type {FormAnswers} from '../../src/api/types/member';
import {levelOf} from '../data/levels';
import {
  complaintSummary,
  complaints,
  creditSummary,
  credits,
  levelHistory,
  rightHistory,
  rightSpendHistory,
} from '../data/memberRecords';
import {owners} from '../data/owners';
import {shopProfile, shops} from '../data/shops';
import {type Call, type Fields, memberGet, memberPost, page, Refusal} from '../route';
import {keepAnswers, memberForm} from '../state/memberForms';
import {membershipsOf} from '../state/standings';

const PAGE = {current: 'id', pageSize: 'id'} as const;
const MALL = {shopType: 'id', shopProperty: 'id'} as const;
const UPPER = {upperMemberId: 'id?', upperRoleId: 'id?'} as const;
const MEMBERSHIP = {memberId: 'id', validateId: 'id'} as const;
const HISTORY = {
  'right/history': rightHistory,
  'right/spend/history': rightSpendHistory,
  'level/history': levelHistory,
};

/** The user's memberships. The platform has rejected the last change of his data. */
function memberships(call: Call) {
  const platform = {
    validateId: 9301,
    memberId: 1,
    logo: '/pictures/mall/88.svg',
    name: 'Velmora商城',
    roleName: '采购商',
    status: 1,
    statusName: '正常',
    levelTag: '金牌会员',
    levelTypeName: '平台会员',
    levelTypeEnum: 1,
    memberTypeName: '企业会员',
    outerStatus: 2,
    outerStatusName: '审核不通过',
  };
  const others = membershipsOf(call).map(({upperMemberId, score}, index) => {
    const shop = shops.find(({memberId}) => memberId === upperMemberId);
    const upper = shop ? shopProfile(shop) : owners.find(({memberId}) => memberId === upperMemberId);
    return {
      ...platform,
      validateId: 9302 + index,
      memberId: upperMemberId,
      logo: upper?.logo,
      name: upper?.memberName,
      levelTag: levelOf(score).levelTag,
      levelTypeName: shop ? '商户会员' : '渠道会员',
      levelTypeEnum: shop ? 2 : 3,
      outerStatus: 3,
      outerStatusName: '审核通过',
    };
  });
  return [platform, ...others];
}

function keep(detail: Record<string, unknown>, call: Call, validateId?: number) {
  if (!String(detail.companyName ?? '').trim()) throw new Refusal('请填写企业名称');
  keepAnswers(detail as FormAnswers, call, validateId);
}

/** The same lists towards the mall and towards one of its shops. */
const historyRoutes = Object.entries(HISTORY).flatMap(([path, rows]) =>
  [
    ['detail', {...PAGE, ...MALL, ...UPPER}],
    ['shop', {...PAGE, ...UPPER}],
  ].map(([place, fields]) =>
    memberGet(`/member/mobile/info/${place}/${path}/page`, fields as typeof PAGE & Fields, paging =>
      page<unknown>(rows(), paging as {current: number; pageSize: number}),
    ),
  ),
);

const CREDIT = '/member/mobile/info/detail/credit';
const STARS = {...MEMBERSHIP, ...PAGE, starLevel: 'id?'} as const;

export const membershipRoutes = [
  ...historyRoutes,
  memberGet('/member/mobile/info/page', PAGE, (paging, call) => page(memberships(call), paging)),
  memberGet('/member/mobile/info/detail/basic', {...MALL, ...UPPER}, (_, call) => {
    const {logo, company, account, phone, mail} = call.member;
    return {
      logo,
      name: company,
      outerStatusName: '审核通过',
      showModify: true,
      account,
      phone,
      email: mail,
      createTime: '2024-03-18 09:26',
      channelLevelTag: '',
      channelTypeName: '',
      areas: [],
      remark: '',
      groups: memberForm(call),
    };
  }),
  memberGet(
    '/member/mobile/info/detail/update/get',
    {memberId: 'id?', validateId: 'id?'},
    ({validateId}, call) => (validateId ? {groups: memberForm(call, validateId)} : memberForm(call)),
  ),
  memberPost(
    '/member/mobile/info/detail/update',
    {detail: 'record', memberId: 'id?', validateId: 'id?'},
    ({detail, validateId}, call) => keep(detail, call, validateId),
  ),
  memberGet(`${CREDIT}/trade/summary`, MEMBERSHIP, () => creditSummary()),
  memberGet(`${CREDIT}/trade/history/page`, STARS, ({starLevel, ...paging}) =>
    page(credits(starLevel), paging),
  ),
  memberGet(`${CREDIT}/aftersale/summary`, MEMBERSHIP, () => creditSummary()),
  memberGet(`${CREDIT}/aftersale/history/page`, STARS, ({starLevel, ...paging}) =>
    page(credits(starLevel), paging),
  ),
  memberGet(`${CREDIT}/complain/summary`, MEMBERSHIP, () => complaintSummary()),
  memberGet(`${CREDIT}/complain/history/page`, {...MEMBERSHIP, ...PAGE}, paging =>
    page(complaints(), paging),
  ),
];
