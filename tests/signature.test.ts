import type {Page} from 'playwright-core';
import {applicationBy} from '../sample-gateway/state/signatures';
import {loggedIn, openPage, reach, restart, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string) => page.getByRole('button', {name}).last();
const VERIFY_AMOUNT = '/order/mobile/signature/auth/payment/verify/amount';

test('a company proves by a remittance who it is, though the app was closed until the money came', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await page.getByText('91330100MA273001X1').waitFor();
  await button(page, '下一步').click();
  await page.getByRole('radio', {name: /对公打款/}).click();
  await button(page, '下一步').click();
  await page.getByText('杭州云栖商贸有限公司').last().waitFor();
  await button(page, '确定').click();
  const amount = page.getByRole('textbox', {name: '请输入对公账户打款的金额进行验证'});
  await amount.waitFor();

  await restart(page);
  await openPage(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await button(page, '查看进度').click();
  await button(page, '填写打款金额').click();
  await amount.fill('100');
  await button(page, '确定').click();
  await page.getByText('打款金额不正确').waitFor();
  const {signatureAuthLogId} = gateway.sent(VERIFY_AMOUNT)[0].given;
  await amount.fill(applicationBy(Number(signatureAuthLogId), gateway).remitted!);
  await button(page, '确定').click();
  await reach(page, 'Authenticationstatus');
  await page.getByText('认证成功').waitFor();

  await button(page, '返回').click();
  await reach(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await reach(page, 'ApplicationDetail');
});
