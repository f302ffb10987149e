import AsyncStorage from '@react-native-async-storage/async-storage';
import type {TextStore} from './types';

/** A browser has no encrypted store; the development build keeps its sample login beside the rest. */
export const secretStore: TextStore = AsyncStorage;
