import {channelOwners, type Owner} from './owners';

/** Somebody who can log in. */
export type Member = {
  userId: number;
  memberId: number;
  /** The role of this login. */
  memberRoleId: number;
  roles: {roleId: number; roleName: string}[];
  account: string;
  phone: string;
  mail: string;
  password: string;
  name: string;
  company: string;
  jobTitle: string;
  orgName: string;
  /** 1 belongs to an enterprise, 2 is a person. */
  userType: number;
  logo: string;
  /** The channels that the member buys through. */
  channels: Owner[];
  isLocked?: boolean;
  hasPayPassword: boolean;
};

type Line = [name: string, account: string, company: string, jobTitle: string, more?: Partial<Member>];

const lines: Line[] = [
  ['林夏', 'linxia', '杭州云栖商贸有限公司', '采购经理', {hasPayPassword: true}],
  [
    '周远',
    'zhouyuan',
    '上海远舟实业有限公司',
    '总经理',
    {
      roles: [
        {roleId: 3202, roleName: '采购商'},
        {roleId: 3212, roleName: '供应商'},
      ],
    },
  ],
  ['陈禾', 'chenhe', '苏州禾木商行', '店主', {channels: channelOwners}],
  ['吴桐', 'wutong', '宁波梧桐贸易有限公司', '采购员', {isLocked: true}],
  ['许安', 'xuan', '个人会员', '', {userType: 2}],
];

/** Their phone numbers run on from 13800138000; all have the same password. */
export const members: Member[] = lines.map(([name, account, company, jobTitle, more], index) => ({
  userId: 9001 + index,
  memberId: 3001 + index,
  memberRoleId: 3201 + index,
  roles: [{roleId: 3201 + index, roleName: '采购商'}],
  account,
  phone: String(13800138000 + index),
  mail: `${account}@velmora.example`,
  password: 'velmora123',
  name,
  company,
  jobTitle,
  orgName: '采购部',
  userType: 1,
  logo: `/pictures/person/${9001 + index}.svg`,
  channels: [],
  hasPayPassword: false,
  ...more,
}));

/** Works in 林夏's company: both have the same orders, requests and accounts. */
export const colleague: Member = {
  ...members[0],
  userId: 9001 + members.length,
  account: 'guning',
  phone: String(13800138000 + members.length),
  mail: 'guning@velmora.example',
  name: '顾宁',
  jobTitle: '采购主管',
  logo: `/pictures/person/${9001 + members.length}.svg`,
};
