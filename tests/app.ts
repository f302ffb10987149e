import {createReadStream, existsSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {extname, join} from 'node:path';
import {type BrowserContextOptions, chromium, type Page} from 'playwright-core';
import {members} from '../sample-gateway/data/members';
import {createGateway, type Gateway} from '../sample-gateway/gateway';
import {logIn} from '../sample-gateway/routes/login';
import {findByPhone} from '../sample-gateway/state/members';
import {browserPath} from './browserPath';

/** Where the build of the browser tests lies, and the gateway that it was built for. */
export const APP_FOLDER = 'dist/test';
export const GATEWAY_ADDRESS = 'http://gateway.test';

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Serves the built app; every address that is no file is the app itself. */
export async function serveApp(folder = APP_FOLDER) {
  const server = createServer((request, response) => {
    const path = join(folder, decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const file = existsSync(path) && statSync(path).isFile() ? path : join(folder, 'index.html');
    response.writeHead(200, {'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream'});
    createReadStream(file).pipe(response);
  });
  await new Promise<void>(resolve => server.listen(0, resolve));
  const {port} = server.address() as AddressInfo;
  return {address: `http://localhost:${port}`, close: () => server.close()};
}

export async function launchBrowser(gatewayAddress: string) {
  const {host} = new URL(gatewayAddress);
  return chromium.launch({
    executablePath: browserPath(),
    args: [`--host-resolver-rules=MAP gateway.test:80 ${host.replace('localhost', '127.0.0.1')}`],
  });
}

/** What the phone already keeps when the app starts. */
export type Kept = Record<string, unknown>;

/** A phone on which the user has agreed, seen the guide and entered the enterprise mall. */
export const ENTERED: Kept = {
  PRIVACY_STATUS: 'true',
  APP_VERSION: '1.0.0',
  SHOP_AND_SITE: {
    id: 88,
    shopId: 88,
    shopName: 'Velmora企业商城',
    shopType: 1,
    property: 1,
    self: 0,
    siteId: 1,
  },
};

/** The same phone with a member logged in. */
export function loggedIn(gateway: Gateway, phone = members[0].phone): Kept {
  const user = logIn(findByPhone(phone, gateway), gateway);
  return {...ENTERED, USER_INFO: user, TOKEN: JSON.stringify(user.token)};
}

/**
 * A browser at a phone's size with the app in it, and a gateway of its own. Call it once in a test file; `open` starts
 * the app anew, `start` also takes it to its main tabs.
 */
export function setUpApp() {
  const gateway: Gateway = createGateway();
  let served: Awaited<ReturnType<typeof serveApp>>;
  let browser: Awaited<ReturnType<typeof launchBrowser>>;
  /** What the navigator says of calls that its next version won't take. */
  const outdated: string[] = [];

  beforeAll(async () => {
    const gatewayAddress = await gateway.listen();
    served = await serveApp();
    browser = await launchBrowser(gatewayAddress);
  });
  afterEach(async () => {
    gateway.reset();
    for (const context of browser.contexts()) await context.close();
    expect(outdated.splice(0)).toEqual([]);
  });
  afterAll(async () => {
    await browser?.close();
    served?.close();
    await gateway.close();
  });

  async function open(
    kept: Kept = ENTERED,
    {path = '/', ...options}: BrowserContextOptions & {path?: string} = {},
  ) {
    const context = await browser.newContext({
      viewport: {width: 390, height: 844},
      hasTouch: true,
      isMobile: true,
      locale: 'zh-CN',
      ...options,
    });
    const entries = Object.entries(kept).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]);
    await context.addInitScript(texts => {
      // Web content in its frame has no storage.
      if (window.parent === window && window.localStorage.length === 0)
        for (const [key, text] of texts) window.localStorage.setItem(key, text);
      // A panel that has yet to rise is out of reach: a press that scrolled down to it would be lost as it moves.
      document.addEventListener('DOMContentLoaded', () => {
        const style = document.createElement('style');
        style.textContent = 'html {overflow: hidden} body {overflow: clip}';
        document.head.append(style);
      });
    }, entries);
    context.on('console', message => {
      if (/'\w+' is deprecated/.test(message.text())) outdated.push(message.text());
    });
    const page = await context.newPage();
    await page.goto(served.address + path);
    return page;
  }

  async function start(options?: BrowserContextOptions, kept = ENTERED) {
    const page = await open(kept, options);
    await enterTabs(page);
    return page;
  }

  return {gateway, open, start};
}

async function enterTabs(page: Page) {
  const tabs = page.getByRole('tab', {name: '分类'});
  // On a busy machine the splash page may go by itself before the press.
  await Promise.any([page.getByRole('button', {name: /跳过/}).click(), tabs.waitFor()]);
  await tabs.waitFor();
}

/** The app is closed and started anew on the same phone. */
export async function restart(page: Page) {
  await page.reload();
  await enterTabs(page);
}

/** Opens a page of the app by its code, as the developer's console does. */
export async function openPage(page: Page, code: string, params?: object) {
  // During the splash page the others are still on their way.
  await page.waitForFunction(() => 'app' in window);
  await page.evaluate(
    ([name, given]) => (window as unknown as {app: {open(...args: unknown[]): void}}).app.open(name, given),
    [code, params] as const,
  );
}

/** Waits until the page of that code lies on top. The browser's tab carries its name. */
export const reach = (page: Page, code: string) =>
  page.waitForFunction(name => document.title === name, code);
