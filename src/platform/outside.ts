import {openBrowserAsync} from 'expo-web-browser';
import {Linking} from 'react-native';
import type {Outside} from './types';

export const outside: Outside = {
  // Opening tells as well whether the app is there. Asking first needs every app's name in the manifest.
  async open(address) {
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      return false;
    }
  },
  async openInAppBrowser(address) {
    await openBrowserAsync(address);
  },
  openSettings: () => Linking.openSettings(),
};
