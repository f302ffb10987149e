// The sample gateway and the app, ready to be opened in a browser.
import {ensureInstalled, run} from './project.mjs';

const {APP_PORT = '8081', GATEWAY_PORT = '4600'} = process.env;
const {BACK_GATEWAY = `http://localhost:${GATEWAY_PORT}`} = process.env;
const address = `http://localhost:${APP_PORT}`;

await ensureInstalled();

// Where one of the two ends, both do.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
run('tsx', ['sample-gateway/main.ts'], {env: {PORT: GATEWAY_PORT}}).then(process.exit);
run('expo', ['start', '--web', '--port', APP_PORT], {
  env: {BACK_GATEWAY, IS_DEV: 'true', BROWSER: 'none'},
}).then(process.exit);

const answers = () =>
  fetch(address).then(
    reply => reply.ok,
    () => false,
  );
while (!(await answers())) await new Promise(resolve => setTimeout(resolve, 300));
console.log(`
  打开 / Open:  ${address}
  登录 / Login: 13800138000, velmora123
`);
