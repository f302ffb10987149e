// A page with the shared widgets in their states: npm run showcase, then the address that it prints.
import {join} from 'node:path';
import {endWithCaller, ensureInstalled, freePort, must, root} from './project.mjs';

endWithCaller();
await ensureInstalled();
const port = await freePort(Number(process.env.SHOWCASE_PORT ?? 8095));
console.log(`Showcase: http://localhost:${port}  (one section alone: /?section=panels)`);
await must('expo', ['start', '--web', '--port', port], {
  env: {
    IS_DEV: 'true',
    BROWSER: 'none',
    EXPO_OVERRIDE_METRO_CONFIG: join(root, 'showcase/metro.config.js'),
  },
});
