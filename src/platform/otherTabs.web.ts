import type {LoginResult} from '@/api/types/member';
import {USER_INFO} from '@/services/storage';
import type {StopListening} from './types';

/**
 * All tabs of a browser share one login. What a tab has open for one account would go out in the name of another one
 * that was entered elsewhere, by somebody else or in another role: that tab starts anew.
 */
export function followLogins(isOtherAccount: (user: LoginResult) => boolean): StopListening {
  // The browser tells only the other tabs.
  const hear = ({key, newValue}: StorageEvent) => {
    if (key === USER_INFO && newValue && isOtherAccount(JSON.parse(newValue))) window.location.reload();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
