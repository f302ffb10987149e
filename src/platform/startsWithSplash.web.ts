import {PRIVACY_STATUS} from '@/services/storage';

/** The browser knows it at once. An address with a path is a link. */
export const startsWithSplash = () =>
  window.location.pathname === '/' && window.localStorage.getItem(PRIVACY_STATUS) === 'true';
