import type {Page, Request} from 'playwright-core';
import {GATEWAY_ADDRESS, openPage, setUpApp} from './app';
import parameters from './pageParameters.json';
import {phoneFaults} from './phoneLayout';

const {start} = setUpApp();

/** Tabs of the browser that open pages side by side. */
const TABS = 4;
/** Milliseconds until a page that is not complete counts as stuck. */
const PATIENCE = 10_000;
/** Nothing more comes after so long without a call or a change on screen. */
const CALM = 200;

type Look = {title: string; text: string; isEmpty: boolean; isWaiting: boolean};

/** What the developer's console has at hand. */
type Console = {app: {open(code: string, params?: object): void; pages(): string[]}};

/** Runs in the browser: what the page shows between its header and its foot. */
function look(): Look {
  const isSeen = (element: Element) => {
    const {top, width, height} = element.getBoundingClientRect();
    const isThere = element.checkVisibility({visibilityProperty: true, opacityProperty: true});
    return isThere && top < window.innerHeight && width > 0 && height > 0;
  };
  const seen = (selector: string) => [...document.querySelectorAll(`#root ${selector}`)].filter(isSeen);
  const header = seen('[role=heading], h1')[0]?.getBoundingClientRect();
  const from = header && header.top < 100 ? header.bottom : 0;
  const things = seen(':is(img, svg, input, textarea, iframe, video, [dir])');
  return {
    title: document.title,
    text: document.getElementById('root')!.textContent ?? '',
    isEmpty: !things.some(thing => thing.getBoundingClientRect().top >= from),
    isWaiting: seen('[data-testid=waiting]').length > 0,
  };
}

/** Opens pages one after the other in one tab, and tells what is wrong with each. */
function watch(tab: Page) {
  let errors: string[] = [];
  let calls: string[] = [];
  const underWay = new Set<Request>();
  let lastChange = 0;

  tab.on('pageerror', error => errors.push(`script error: ${error.message}`));
  tab.on('console', message => {
    if (message.type() === 'error' && /Error: /.test(message.text()))
      errors.push(message.text().split('\n')[0]);
  });
  tab.on('request', request => {
    if (!request.url().startsWith(GATEWAY_ADDRESS) || request.resourceType() === 'image') return;
    underWay.add(request);
    calls.push(
      `${request.method()} ${request.url().slice(GATEWAY_ADDRESS.length)} ${request.postData() ?? ''}`,
    );
  });
  for (const event of ['requestfinished', 'requestfailed'] as const) {
    tab.on(event as 'requestfinished', request => {
      underWay.delete(request);
      lastChange = Date.now();
    });
  }

  /** What the page shows once nothing changes any more, or when patience ends. */
  async function settle(code: string): Promise<Look> {
    const begin = Date.now();
    lastChange = begin;
    for (let before = ''; ; ) {
      const now = await tab.evaluate(look);
      if (now.text !== before || underWay.size) lastChange = Date.now();
      before = now.text;
      const isComplete = now.title === code && !now.isEmpty && !now.isWaiting;
      if (isComplete && Date.now() - lastChange >= CALM) return now;
      if (Date.now() - begin > PATIENCE) return now;
      await tab.waitForTimeout(50);
    }
  }

  /** A header gives its button the room only once that is measured, which takes a busy browser a while. */
  async function lastingFaults() {
    const faults = await phoneFaults(tab);
    if (!faults.length) return faults;
    await tab.waitForTimeout(5 * CALM);
    return phoneFaults(tab);
  }

  return async function visit(code: string, given?: object): Promise<string[]> {
    errors = [];
    calls = [];
    await tab.evaluate(
      ([name, params]) => {
        const {app} = window as unknown as Console;
        app.open('BottomNavigation');
        app.open(name, params);
      },
      [code, given] as const,
    );
    const {title, text, isEmpty, isWaiting} = await settle(code);
    const twice = new Set(calls.filter((call, index) => calls.indexOf(call) < index));
    const isReadOut = (await tab.locator('img:not([alt])').count()) > 0;
    return [
      ...new Set(errors),
      ...(text.includes('这个页面出了点问题') ? ['error page'] : []),
      ...(title === code ? [] : [`leads on to ${title}`]),
      ...(isEmpty ? ['empty page'] : []),
      ...(isWaiting ? ['waits without end'] : []),
      ...(isReadOut ? ['a screen reader reads out the address of a picture'] : []),
      ...[...twice].map(call => `sent twice: ${call}`),
      ...(given ? await lastingFaults() : []),
    ];
  };
}

/** A page in an endless loop never answers. */
async function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('hangs')), 2 * PATIENCE);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}

test('every page opens, with what it needs and without', async () => {
  const first = await start();
  await openPage(first, 'Login');
  await first.getByPlaceholder('请输入用户名/手机号').fill('13800138000');
  await first.getByPlaceholder('请输入密码').fill('velmora123');
  await first.keyboard.press('Enter');
  await first.getByRole('tab', {name: '分类'}).waitFor();
  const address = first.url();

  const known: Record<string, object | undefined> = parameters;
  const codes = await first.evaluate(() => (window as unknown as Console).app.pages());
  const faults = codes.filter(code => !known[code]).map(code => `${code}: not in pageParameters.json`);
  const visits = codes.flatMap(code => {
    const given = known[code] ?? {};
    const isPlain = Object.keys(given).length === 0;
    return [{name: code, code, given}, ...(isPlain ? [] : [{name: `${code} without parameters`, code}])];
  });

  async function anotherTab() {
    const tab = await first.context().newPage();
    await tab.goto(address);
    await tab.getByRole('tab', {name: '分类'}).waitFor();
    return tab;
  }
  async function work(tab: Page) {
    const visit = watch(tab);
    for (let next = visits.shift(); next; next = visits.shift()) {
      const {name, code, given} = next as {name: string; code: string; given?: object};
      try {
        for (const fault of await inTime(visit(code, given))) faults.push(`${name}: ${fault}`);
      } catch (error) {
        faults.push(`${name}: ${(error as Error).message}`);
        return work(await anotherTab());
      }
    }
  }
  await Promise.all([work(first), ...Array.from({length: TABS - 1}, async () => work(await anotherTab()))]);
  expect(faults.sort()).toEqual([]);
}, 300_000);
