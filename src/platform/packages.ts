import {File, Paths} from 'expo-file-system';
import {startActivityAsync} from 'expo-intent-launcher';
import type {Packages} from './types';

const PACKAGE_TYPE = 'application/vnd.android.package-archive';
const GRANT_READING = 1;
const DAY = 86_400_000;

/** Whether it has arrived whole. An old one is fetched anew: the operator may have replaced a faulty package. */
const isReady = (file: File) => file.exists && Date.now() - (file.lastModified ?? 0) < DAY;

export const packages: Packages = {
  async download({address, fileName, onProgress}) {
    // Whoever can change a package on its way can put another app on the phone.
    if (!address.startsWith('https://')) throw new Error('A package is only fetched over https');
    const whole = new File(Paths.cache, fileName);
    if (isReady(whole)) return whole.uri;
    // A download that breaks off leaves its part behind, which must not pass for the package.
    const part = await File.downloadFileAsync(address, new File(Paths.cache, `${fileName}.part`), {
      idempotent: true,
      onProgress: ({bytesWritten, totalBytes}) => {
        if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
      },
    });
    await part.move(whole, {overwrite: true});
    return whole.uri;
  },
  async install(uri) {
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(uri).contentUri,
      type: PACKAGE_TYPE,
      flags: GRANT_READING,
    });
  },
};
