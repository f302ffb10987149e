import type {Position} from './types';

export function currentPosition(): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({coords}) => resolve({longitude: coords.longitude, latitude: coords.latitude}),
      reject,
      {maximumAge: 600_000, timeout: 10_000},
    );
  });
}
