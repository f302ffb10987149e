import type {SecurityRecord} from '@/api/types/member';
import {formatMessage, type TextId} from '@/services/text';

export type RowKey = 'realNameLayout' | 'password' | 'email' | 'phone' | 'paycode' | 'logOff';

export type SecurityRow = {
  key: RowKey;
  icon: 'user-check' | 'lock' | 'mail' | 'smartphone' | 'credit-card' | 'power';
  title: string;
  value: string;
  /** False for what the account still lacks. */
  isSet: boolean;
};

/** What the account is protected by, and what of it is set. */
export function securityRows({isAuth, email, phone, hasPayPassword}: SecurityRecord): SecurityRow[] {
  const row = (
    key: RowKey,
    icon: SecurityRow['icon'],
    title: TextId,
    isSet: boolean,
    value = formatMessage({id: isSet ? 'formInfo.status.yes' : 'formInfo.status.no'}),
  ) => ({key, icon, title: formatMessage({id: title}), value, isSet});
  return [
    row(
      'realNameLayout',
      'user-check',
      'common.shimingrenzheng',
      Boolean(isAuth),
      formatMessage({id: isAuth ? 'common.yirenzheng' : 'common.weirenzheng'}),
    ),
    row('password', 'lock', 'formInfo.editPle.password', true),
    row('email', 'mail', 'formInfo.editPle.email', Boolean(email), email || undefined),
    row('phone', 'smartphone', 'formInfo.editPle.phone', Boolean(phone), phone || undefined),
    row('paycode', 'credit-card', 'formInfo.editPle.paycode', Boolean(hasPayPassword)),
    {
      key: 'logOff',
      icon: 'power',
      title: formatMessage({id: 'formInfo.logOff.title'}),
      value: formatMessage({id: 'formInfo.logOff.go'}),
      isSet: true,
    },
  ];
}

/** The first and the last character of a name. */
export function maskName(name: string): string {
  const letters = Array.from(name);
  if (letters.length < 2) return name;
  const last = letters.length > 2 ? letters.at(-1) : '';
  return letters[0] + '*'.repeat(Math.max(1, letters.length - 2)) + last;
}
