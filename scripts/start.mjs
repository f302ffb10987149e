// The sample gateway and the app, ready to be opened in a browser.
import {ensureInstalled, run} from './project.mjs';

const APP_PORT = process.env.APP_PORT ?? '8081';
const address = `http://localhost:${APP_PORT}`;

await ensureInstalled();
run('tsx', ['sample-gateway/main.ts']).then(process.exit);
run('expo', ['start', '--web', '--port', APP_PORT], {env: {IS_DEV: 'true', BROWSER: 'none'}}).then(
  process.exit,
);

async function answers() {
  return fetch(address).then(
    reply => reply.ok,
    () => false,
  );
}
while (!(await answers())) await new Promise(resolve => setTimeout(resolve, 300));
console.log(`
  打开 / Open:  ${address}
  登录 / Login: 13800138000, velmora123
`);
