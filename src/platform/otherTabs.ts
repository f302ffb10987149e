import type {LoginResult} from '@/api/types/member';
import type {StopListening} from './types';

/** On a phone the app is open only once. */
export const followLogins: (isOtherAccount: (user: LoginResult) => boolean) => StopListening = () => () =>
  undefined;
