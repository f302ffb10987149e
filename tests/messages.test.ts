import type {Page} from 'playwright-core';
import {loggedIn, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();
const back = (page: Page) => button(page, '返回').click();

test('each message that is read leaves the counters, until a refusal is over and all are read at once', async () => {
  const page = await start({}, loggedIn(gateway));
  await page.getByRole('tab', {name: '消息'}).click();
  await button(page, '全部未读(6)').waitFor();
  await button(page, /^系统公告/).click();
  await button(page, /^账号安全提醒/).click();
  await reach(page, 'MsgDetail');
  await page
    .getByText(/登录地点/)
    .last()
    .waitFor();
  await back(page);
  // What has been read is not counted again.
  await button(page, /^账号安全提醒/).click();
  await reach(page, 'MsgDetail');
  await back(page);
  await back(page);

  await button(page, /^交易通知/).click();
  await button(page, /^订单已发货/).click();
  await reach(page, 'MycommodityList');
  // From the orders the way back leads to the main tabs.
  await back(page);

  gateway.answer('POST', '/support/mobile/message/readAll', {code: 1001, message: '系统繁忙', times: 1});
  await button(page, '全部未读(4)').click();
  await button(page, '确认').click();
  await page.getByText('系统繁忙').waitFor();
  await button(page, '确认').click();
  await button(page, '全部未读(0)').click();
  await page.getByText('没有可清除的消息').waitFor();
});
