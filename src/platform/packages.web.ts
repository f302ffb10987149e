import type {Packages} from './types';

/** A browser has no place for an app package: it saves the file, as any other download. */
export const packages: Packages = {
  async download({address, onProgress}) {
    if (!address.startsWith('https://')) throw new Error('A package is only fetched over https');
    onProgress?.(1);
    return address;
  },
  async install(file) {
    window.open(file, '_blank', 'noopener');
  },
};
