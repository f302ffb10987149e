import {expo} from '../../app.json';
import type {InstalledApp} from './types';

export const installedApp: InstalledApp = {
  version: () => expo.version,
  // A tab that the user opened may not be closed by its page, only left.
  exit() {
    window.close();
    window.location.replace('about:blank');
  },
};
