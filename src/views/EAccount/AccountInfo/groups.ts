import type {EAccountMemberInfo} from '@/api/types/account';
import {formatMessage, type TextId} from '@/services/text';

/** What a row leads to. */
export type Action = 'phone' | 'card' | 'agreement';

export type InfoLine = {
  label: TextId;
  text?: string;
  action?: Action;
  /** The address of a picture; an empty text leaves its place. */
  picture?: string;
};

const idCard = () => formatMessage({id: 'eAccount.idCard'});
const bound = (value: string | undefined) => value || formatMessage({id: 'eAccount.unbound'});

export const personGroups = ({name, cardNo, phone, bankNo, contractNo}: EAccountMemberInfo): InfoLine[][] => [
  [
    {label: 'eAccount.name', text: name},
    {label: 'eAccount.idType', text: idCard()},
    {label: 'eAccount.idNo', text: cardNo},
    {label: 'eAccount.phone', text: bound(phone), action: 'phone'},
  ],
  [{label: 'eAccount.bankAccount', text: bound(bankNo), action: 'card'}],
  [
    {
      label: 'eAccount.agreement',
      text: contractNo || formatMessage({id: 'eAccount.sign'}),
      action: 'agreement',
    },
  ],
];

export function enterpriseGroups(member: EAccountMemberInfo): InfoLine[][] {
  const pictureOf = (kind: number) => member.picUrl?.find(({picType}) => picType === kind)?.picture ?? '';
  return [
    [
      {label: 'eAccount.companyName', text: member.companyName},
      {label: 'eAccount.uniCredit', text: member.uniCredit},
      {label: 'eAccount.accountNo', text: member.accountNo},
      {label: 'eAccount.bankName', text: member.bankName},
      {label: 'eAccount.branchCard', text: member.bankNo},
    ],
    [
      {label: 'eAccount.legalName', text: member.name},
      {label: 'eAccount.legalPhone', text: bound(member.phone), action: 'phone'},
      {label: 'eAccount.idType', text: idCard()},
      {label: 'eAccount.legalIdCard', text: member.cardNo},
      {label: 'eAccount.legalIdFront', picture: pictureOf(9)},
      {label: 'eAccount.legalIdBack', picture: pictureOf(8)},
    ],
    [{label: 'eAccount.licence', picture: pictureOf(1)}],
  ];
}
