import {nativeApplicationVersion} from 'expo-application';
import {BackHandler} from 'react-native';
import type {InstalledApp} from './types';

export const installedApp: InstalledApp = {
  version: () => nativeApplicationVersion ?? '',
  exit: () => BackHandler.exitApp(),
};
