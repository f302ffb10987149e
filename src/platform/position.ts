import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Location from 'expo-location';
import type {Position} from './types';

const TEN_MINUTES = 600_000;
const LONGEST_WAIT = 10_000;
const REFUSED = 'POSITION_REFUSED';

const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The position takes too long')), LONGEST_WAIT);
  });

/** Who has refused is not asked again; the phone's settings keep the choice open. */
async function mayRead(): Promise<boolean> {
  const {granted} = await Location.getForegroundPermissionsAsync();
  // The module takes a permission that was given for one time, or on the last phone, for a refusal.
  if (granted || (await AsyncStorage.getItem(REFUSED))) return granted;
  const answer = await Location.requestForegroundPermissionsAsync();
  if (!answer.granted) await AsyncStorage.setItem(REFUSED, 'true');
  return answer.granted;
}

/**
 * Where the phone is, to the street. Fails when the user or the phone refuses, and on phones without Google's services,
 * from which alone the position comes.
 */
export async function currentPosition(): Promise<Position> {
  if (!(await mayRead())) throw new Error('The position may not be read');
  // A new measurement can take long indoors, and nobody changes the city within minutes.
  const {coords} =
    (await Location.getLastKnownPositionAsync({maxAge: TEN_MINUTES})) ??
    (await Promise.race([
      Location.getCurrentPositionAsync({
        accuracy: Location.Accuracy.Balanced,
        // It would come up again at each look-up.
        mayShowUserSettingsDialog: false,
      }),
      giveUp(),
    ]));
  return {longitude: coords.longitude, latitude: coords.latitude};
}
