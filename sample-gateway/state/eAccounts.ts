import type {EAccountMemberInfo} from '../../src/api/types/account';
import {kept} from '../route';

/** Members whom the payment provider knows, by their id. */
export const eAccounts = kept(() => new Map<number, EAccountMemberInfo>());
