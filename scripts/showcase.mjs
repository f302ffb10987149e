// Opens a page with every widget in each of its states: npm run showcase, then the address that it prints.
import {spawn} from 'node:child_process';
import {fileURLToPath} from 'node:url';

const port = process.env.SHOWCASE_PORT ?? '8095';
const file = path => fileURLToPath(new URL(`../${path}`, import.meta.url));

const bundler = spawn(
  process.execPath,
  [file('node_modules/expo/bin/cli'), 'start', '--web', '--port', port],
  {
    cwd: file(''),
    stdio: 'inherit',
    env: {
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      BROWSER: 'none',
      ...process.env,
      IS_DEV: 'TRUE',
      EXPO_OVERRIDE_METRO_CONFIG: file('showcase/metro.config.js'),
    },
  },
);
console.log(`Showcase: http://localhost:${port}  (one section alone: /?section=dialog)`);

bundler.on('exit', code => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill(signal));
