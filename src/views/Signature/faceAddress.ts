import {APP_SCHEME} from '@/settings';

/** The page that looks at the applicant's face, told how it leads back to the app. */
export const faceAddress = (authUrl: string) =>
  `${authUrl}${authUrl.includes('?') ? '&' : '?'}linkingUri=${APP_SCHEME}:///?`;
