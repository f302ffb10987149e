import * as Location from 'expo-location';
import type {Position} from './types';

const TEN_MINUTES = 600_000;
const LONGEST_WAIT = 10_000;

const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The position takes too long')), LONGEST_WAIT);
  });

/** Where the phone is, to the street. Fails when the user or the phone refuses. */
export async function currentPosition(): Promise<Position> {
  const {granted} = await Location.requestForegroundPermissionsAsync();
  if (!granted) throw new Error('The position may not be read');
  // A new measurement can take long indoors, and nobody changes the city within minutes.
  const {coords} =
    (await Location.getLastKnownPositionAsync({maxAge: TEN_MINUTES})) ??
    (await Promise.race([
      Location.getCurrentPositionAsync({accuracy: Location.Accuracy.Balanced}),
      giveUp(),
    ]));
  return {longitude: coords.longitude, latitude: coords.latitude};
}
