import type {Member} from '../data/members';
import {kept} from '../route';

/** Login token to the member who holds it. */
export const logins = kept(() => new Map<string, Member>());
