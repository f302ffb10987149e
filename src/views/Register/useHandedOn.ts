import {successWith} from '@/services/request';
import {getAsyncStorage} from '@/services/storage';
import {useLoaded} from '@/services/useLoaded';

/** What the step before has handed on, for `Loaded`. */
export const useHandedOn = <Value>(key: string) =>
  useLoaded(async () => successWith(await getAsyncStorage<Value>(key)), [key]);
