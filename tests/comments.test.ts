import type {Page} from 'playwright-core';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).last();

test('a comment with a picture goes out once that is there, and moves to those that are written', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'EvaluatingManage');
  await page.getByRole('tab', {name: '待评价(4)'}).waitFor();
  await page.getByRole('button', {name: '写评价'}).first().click();
  await reach(page, 'Evaluating');
  await button(page, '发布评价').click();
  await page.getByText('请输入评价内容').waitFor();

  await page.getByRole('radio').nth(3).click();
  await page.getByText('满意', {exact: true}).waitFor();
  await page.getByRole('textbox').last().fill('出水很稳，办公室人手一把');
  gateway.answer('POST', '/support/file/upload/batch', {delay: 1500, times: 1});
  const chooser = page.waitForEvent('filechooser');
  await button(page, '添加图片').click();
  await page.getByText('相册').click();
  await (await chooser).setFiles('assets/images/icon.png');
  await button(page, '发布评价').click();
  expect(gateway.sent('/member/mobile/comment/save')).toEqual([]);
  await page.getByRole('button', {name: '查看大图'}).waitFor();
  await button(page, '发布评价').click();
  await page.getByText('评价成功').waitFor();

  await reach(page, 'EvaluatingManage');
  await page.getByRole('tab', {name: '待评价(3)'}).waitFor();
  await page.getByRole('tab', {name: '已评价(2)'}).click();
  await page.getByText('出水很稳，办公室人手一把').waitFor();
  // The form that is sent doesn't come up again.
  const address = page.url();
  await page.goForward();
  await page.waitForURL(address);
  expect(gateway.sent('/member/mobile/comment/save').at(-1)?.given).toMatchObject({
    star: 4,
    pics: [expect.stringContaining('/uploads/')],
  });
});
