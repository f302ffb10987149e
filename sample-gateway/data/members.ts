/** One role of a member: what it may do in the malls. */
export type MemberRole = {memberRoleId: number; roleName: string};

/** Somebody who can log in. */
export type Member = {
  userId: number;
  memberId: number;
  memberRoleId: number;
  account: string;
  phone: string;
  password: string;
  name: string;
  company: string;
  jobTitle: string;
  orgName: string;
  mail: string;
  roles: MemberRole[];
  isLocked?: boolean;
};

export const members: Member[] = [
  {
    userId: 9001,
    memberId: 3001,
    memberRoleId: 3201,
    account: 'linxia',
    phone: '13800138000',
    password: 'velmora123',
    name: '林夏',
    company: '杭州云栖商贸有限公司',
    jobTitle: '采购经理',
    orgName: '采购部',
    mail: 'linxia@yunqi.example',
    roles: [{memberRoleId: 3201, roleName: '采购商'}],
  },
];
