import * as SecureStore from 'expo-secure-store';
import type {TextStore} from './types';

/** Texts that only this app may read, encrypted by the phone. */
export const secretStore: TextStore = {
  getItem: SecureStore.getItemAsync,
  setItem: SecureStore.setItemAsync,
  removeItem: SecureStore.deleteItemAsync,
};
