/** A member who runs a whole mall: a merchant of the self-operated mall, or a channel that sells on. */
export type Owner = {
  memberId: number;
  roleId: number;
  memberName: string;
  name: string;
  logo: string;
  /** The departments that it has goods from. */
  departments: number[];
  describe: string;
  address: string;
};

const owner = (
  memberId: number,
  memberName: string,
  name: string,
  logo: string,
  departments: number[],
  describe: string,
  address: string,
): Owner => ({memberId, roleId: memberId + 200, memberName, name, logo, departments, describe, address});

export const merchantOwners = [
  owner(
    3101,
    '宁波海岚电器有限公司',
    '海岚电器自营店',
    '/pictures/mall/901.svg',
    [301, 302, 303],
    '二十年家电制造经验，自有仓库当日发货，全国两百个城市上门安装。',
    '浙江省宁波市鄞州区科技路88号',
  ),
  owner(
    3102,
    '苏州素织家居有限公司',
    '素织家居自营店',
    '/pictures/mall/902.svg',
    [305, 306, 308, 310],
    '从棉田到卧室，坚持天然面料。酒店与企业客户可提供样布和定制。',
    '江苏省苏州市吴江区丝绸路16号',
  ),
];

export const channelOwners = [
  owner(
    3151,
    '上海华东渠道服务有限公司',
    '华东渠道服务中心',
    '/pictures/icon/globe-0.svg',
    [301, 302, 303, 304, 309],
    '服务华东六省一市的经销商，统一仓配，一件代发。',
    '上海市闵行区申虹路500号',
  ),
  owner(
    3152,
    '广州华南渠道服务有限公司',
    '华南渠道服务中心',
    '/pictures/icon/globe-2.svg',
    [305, 306, 307, 308, 310],
    '服务华南三省区的社区门店和团购客户。',
    '广东省广州市白云区机场路128号',
  ),
];

export const owners = [...merchantOwners, ...channelOwners];

/** The profile that a mall's own pages show of it. */
export const ownerRecord = ({departments, ...owner}: Owner) => ({
  ...owner,
  id: owner.memberId,
  creditPoint: 920,
  registerYears: 9,
  avgTradeCommentStar: 4.8,
  collectStatus: false,
  phone: '400-800-1234',
  workshopPics: ['/pictures/head/appliance.svg', '/pictures/head/tools.svg'],
  honorPics: ['/pictures/tile/office.svg', '/pictures/tile/safety.svg'],
  promotionPic: '/pictures/screen/channel.svg',
});
