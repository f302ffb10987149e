import AsyncStorage from '@react-native-async-storage/async-storage';
import {Linking} from 'react-native';
import {PRIVACY_STATUS} from '@/services/storage';

/** The splash page comes first, unless the user has yet to agree to the privacy notices or a link has started the app. */
export async function startsWithSplash(): Promise<boolean> {
  const [consent, link] = await Promise.all([AsyncStorage.getItem(PRIVACY_STATUS), Linking.getInitialURL()]);
  return consent === 'true' && link === null;
}
