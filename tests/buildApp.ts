import {execFileSync} from 'node:child_process';
import {APP_FOLDER, GATEWAY_ADDRESS} from './app';

/** Builds the app once for all browser tests; `APP_BUILT=1` takes the build of the run before. */
export default function buildApp() {
  if (process.env.APP_BUILT) return;
  execFileSync(process.execPath, ['scripts/build.mjs', 'web', APP_FOLDER], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      NODE_ENV: 'production',
      BACK_GATEWAY: GATEWAY_ADDRESS,
      IS_DEV: 'true',
      LANGUAGE: 'zh-CN',
    },
  });
}
