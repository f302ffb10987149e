import {File, Paths} from 'expo-file-system';
import {startActivityAsync} from 'expo-intent-launcher';
import type {Packages} from './types';

const PACKAGE_TYPE = 'application/vnd.android.package-archive';
const GRANT_READING = 1;

export const packages: Packages = {
  async download({address, fileName, onProgress}) {
    // Whoever can change a package on its way can put another app on the phone.
    if (!address.startsWith('https://')) throw new Error('A package is only fetched over https');
    const file = await File.downloadFileAsync(address, new File(Paths.cache, fileName), {
      idempotent: true,
      onProgress: ({bytesWritten, totalBytes}) => {
        if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
      },
    });
    return file.uri;
  },
  async install(uri) {
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(uri).contentUri,
      type: PACKAGE_TYPE,
      flags: GRANT_READING,
    });
  },
};
