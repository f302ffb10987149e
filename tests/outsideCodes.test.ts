import {join} from 'node:path';
import type {Page} from 'playwright-core';
import {activityPages} from '../sample-gateway/data/templates/activityPages';
import {sharedThings} from '../sample-gateway/routes/share';
import {openPage, setUpApp} from './app';

const {gateway, start} = setUpApp();

test('a picture of the code on the desktop leads to the confirmation of its login', async () => {
  const page = await start();
  await openPage(page, 'Camera');
  const choice = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: '从手机相册选择'}).click();
  await (await choice).setFiles(join(__dirname, 'pictures/loginCode.png'));
  await page.getByText('Velmora账号电脑端登录确认').waitFor();
});

/** The user copies a text in another app and comes back to this one. */
async function copyElsewhere(page: Page, text: string) {
  await page.evaluate(async copied => {
    await navigator.clipboard.writeText(copied);
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  }, text);
}

test("a friend's copied text is offered, and opens what he has shared", async () => {
  const page = await start({permissions: ['clipboard-read', 'clipboard-write']});
  const [activity] = activityPages;
  const shared = {title: '小林给你分享了', commodityName: activity.name, id: activity.id, to: 'Activity'};
  sharedThings(gateway).set('3kZ9', JSON.stringify(shared));
  await copyElsewhere(page, '👉￥3kZ9！ 实木餐椅 復制整句话后咑閞APP');
  await page.getByText('小林给你分享了').waitFor();
  await page.getByRole('button', {name: '查看详情'}).click();
  await page.getByRole('heading', {name: activity.name}).last().waitFor();
});
