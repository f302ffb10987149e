import {CODE_SUCCESS} from '@/services/request';
import {getAsyncStorage} from '@/services/storage';
import {useLoaded} from '@/services/useLoaded';

/** What the step before has handed on, for `Loaded`. */
export const useHandedOn = <Value>(key: string) =>
  useLoaded(async () => ({code: CODE_SUCCESS, message: '', data: await getAsyncStorage<Value>(key)}), [key]);
