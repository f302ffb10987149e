import type {Digits, Paging} from './common';

/** The logged-in user, as a login answers. */
export type LoginResult = {
  token: string;
  userId: number;
  /** The member (an enterprise or a person) that the user acts for, and the role of this login. */
  memberId: number;
  memberRoleId: number;
  roles: {roleId: number; roleName: string}[];
  name: string;
  logo?: string;
  phone: string;
  countryCode?: string;
  account: string;
  mail?: string;
  jobTitle?: string;
  company?: string;
  orgName?: string;
  idCardNo?: string;
  memberType: number;
  userType: number;
};

/** A country or region with its dialling code, as in "+86". */
export type DiallingCode = {code: string; name: string; phoneLength: number};

/** Only this much of a phone number travels in plain text; see each endpoint for the others. */
export type PhoneNumber = {countryCode: string; phone: string};

export type MemberType = {
  memberType: number;
  memberTypeName: string;
  memberRoleVOList: {memberRoleId: number; memberRoleName: string}[];
};

/** A field of a form that the gateway lays out. */
export type FormField = {
  /** The key under which the answer is sent. */
  fieldName: string;
  /** Missing where nobody has translated it. */
  fieldLocalName?: string | null;
  fieldCNName?: string;
  fieldType: 'string' | 'long' | 'select' | 'file' | 'upload' | 'checkbox' | 'radio' | 'area' | 'list';
  fieldLength?: number;
  /** Hint for the user. */
  fieldRemark?: string;
  /** 0: an explanation is offered beside the label. */
  fieldEmpty?: number;
  fieldOrder?: number;
  fieldEnum?: {label: string; value: string | number}[];
  fieldValue?: FormAnswer;
  /** The fields of each entry of a list. */
  configs?: FormField[];
};

export type FormFieldGroup = {groupName: string; elements?: FormField[]};

export type FormArea = {provinceCode?: string; cityCode?: string; districtCode?: string};

export type FormAnswer = string | number | (string | number)[] | FormArea | Record<string, unknown>[];

/** Answers by the name of their field. */
export type FormAnswers = Record<string, FormAnswer | undefined>;

/** How safe the account is. */
export type SecurityRecord = {
  /** 0 to 100. */
  rate: number;
  isAuth: boolean;
  email?: string;
  /** Dialling code and number, with a blank between. */
  phone?: string;
  /** 0: none is set. */
  hasPayPassword: number;
};

/** Who the user is, by the identity card. Whatever else was read from the card goes back with the record. */
export type RealNameRecord = {name: string; cardNo: string; frontUrl: string; backUrl: string} & {
  [read: string]: unknown;
};

/** The member towards whom a membership, its level and its points stand. */
export type UpperMember = {upperMemberId: Digits; upperRoleId: Digits};

/** The mall that a membership towards the platform is asked for. */
export type MallKind = {shopType: Digits; shopProperty: Digits};

export type ApplyCondition = {
  /** 0 not applied, 1 under review, 3 rejected, 5 and 8 may apply; 2, 4, 6 and 7 member. */
  status: number;
  /** Whether, how and with which caption applying is offered. */
  show: boolean;
  disabled: boolean;
  value: string;
  /** Why an application was rejected. */
  msg?: string;
};

export type MemberRight = {
  /** 1 discount, 2 cashback, 3 points. */
  rightTypeEnum: number;
  name: string;
  parameter: string;
  remark: string;
};

export type LevelRightInfo = {
  /** 1 to 5. */
  level: number;
  levelTag: string;
  score: number;
  nextScore: number;
  /** Empty at the top level. */
  nextLevelTag?: string;
  sumReturnMoney: number;
  currentPoint: number;
  logo?: string;
  upperMemberId?: number;
  upperRoleId?: number;
  rights: MemberRight[];
};

export type LevelHistoryRow = {
  id: number;
  ruleName: string;
  score: number;
  createTime: string;
  remark?: string;
};

export type RightHistoryRow = {
  id: number;
  rightTypeName: string;
  /** How a right was spent. */
  spendTypeName?: string;
  point: number;
  createTime: string;
  remark?: string;
};

export type MemberProfile = {
  logo?: string;
  name: string;
  outerStatusName: string;
  showModify: boolean;
  account: string;
  phone: string;
  email: string;
  createTime: string;
  channelLevelTag?: string;
  channelTypeName?: string;
  areas?: string[];
  remark?: string;
  groups: FormFieldGroup[];
};

/** A company, as its trade register knows it. */
export type BusinessDetail = {
  name: string;
  legalPersonName: string;
  legalPersonPhone?: string;
  legalPersonIdentityCard?: string;
  registeredCapital?: string;
  establishmentDate?: string;
  unifiedCreditCode: string;
  /** The user's own application: 0 to submit, 1 under review, 2 rejected, 3 approved, -1 none. */
  outerStatus?: number;
};

/** A change of a points balance; points spent are negative. */
export type PointsRecord = {operation: string; date: string; score: number; type?: number};

/** A membership, as one card of the card bag. */
export type MembershipCard = {
  upperMemberId: number;
  upperRoleId: number;
  upperMemberName: string;
  logo?: string;
  currentPoint: number;
  sumReturnMoney: number;
};

export type GoodsToComment = {orderProductId: number; logo: string; name: string};

/** A comment between two members, the one who wrote it and the one it is about. */
export type TradeComment = {
  id: number;
  memberName?: string;
  memberLogo?: string;
  subMemberName?: string;
  subMemberLogo?: string;
  /** 1 to 5. */
  star: number;
  dealTime: string;
  comment: string;
  pics?: string[];
  replyContent?: string;
  product: string;
  productImgUrl: string;
  productId: number;
  skuId: number;
  productMemberId: number;
  orderType: number;
};

export type GoodsComment = {id: number; memberName: string; star: number; comment: string; pics?: string[]};

/** One of the user's memberships, in the member list. */
export type MembershipRecord = {
  validateId: number;
  memberId: number;
  logo?: string;
  name: string;
  roleName: string;
  /** 1 normal, 2 frozen. */
  status: number;
  statusName: string;
  levelTag: string;
  levelTypeName: string;
  /** 1 platform, 2 merchant, 3 channel. */
  levelTypeEnum: number;
  memberTypeName: string;
  /** 0 to submit, 1 under review, 2 rejected, 3 approved. */
  outerStatus: number;
  outerStatusName: string;
};

export type CreditQuery = {memberId: Digits; validateId: Digits};

export type CreditHistoryQuery = CreditQuery & Paging & {starLevel?: StarLevel};

/** 0 all, 1 bad, 2 medium, 3 good. */
export type StarLevel = Digits;

/** How many comments there are, and the percentages of the good, the medium and the bad ones. */
export type CommentSummary = {total: number; good: number; medium: number; bad: number};

export type ComplaintSummary = {
  sum: number;
  last7days: number;
  last30days: number;
  last180days: number;
  before180days: number;
};

export type RegisterRequest = {
  phone: string;
  smsCode: string;
  /** Encrypted. */
  password: string;
  email: string;
  countryCode: string;
  memberType: number;
  memberRoleId: number;
  /** 3: the app. */
  registerSource: 3;
  /** Answers to the role's registration form. */
  detail: FormAnswers;
};
