// The sample gateway and the app, ready to be opened in a browser.
import {endWithCaller, ensureInstalled, freePort, run} from './project.mjs';

endWithCaller();
await ensureInstalled();

const appPort = await freePort(Number(process.env.APP_PORT ?? 8081));
const gatewayPort = await freePort(Number(process.env.GATEWAY_PORT ?? 4600));
const {BACK_GATEWAY = `http://localhost:${gatewayPort}`} = process.env;
const address = `http://localhost:${appPort}`;

// Where one of the two ends, both do. The gateway starts anew when its code changes; the keyboard is Expo's.
run('tsx', ['watch', '--clear-screen=false', 'sample-gateway/main.ts'], {
  env: {PORT: gatewayPort},
  stdio: ['ignore', 'inherit', 'inherit'],
}).then(process.exit);
run('expo', ['start', '--web', '--port', appPort], {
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
  数据 / Data:  中文，与 LANGUAGE 无关 / in Chinese, whatever LANGUAGE says
`);
