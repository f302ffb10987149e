import {Linking} from 'react-native';
import {getAsyncStorage, PRIVACY_STATUS} from '@/services/storage';

/** The splash page comes first, unless the user has yet to agree to the privacy notices or a link has started the app. */
export async function startsWithSplash(): Promise<boolean> {
  try {
    const [consent, link] = await Promise.all([getAsyncStorage(PRIVACY_STATUS), Linking.getInitialURL()]);
    return Boolean(consent) && link === null;
  } catch {
    // The start goes on without it, and then asks for the consent again.
    return false;
  }
}
