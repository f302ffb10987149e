import {askOutcome} from './askOutcome';
import type {Outside} from './types';

const openTab = (address: string) => window.open(address, '_blank', 'noopener');

export const outside: Outside = {
  async open(address) {
    if (!/^https?:/.test(address)) return askOutcome(address, {'已打开 / Opened': true}).catch(() => false);
    openTab(address);
    return true;
  },
  async openInAppBrowser(address) {
    openTab(address);
  },
  // The browser keeps its permissions in its own address bar.
  async openSettings() {},
};
