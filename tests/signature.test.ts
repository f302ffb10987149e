import type {Page} from 'playwright-core';
import {applicationBy, pass} from '../sample-gateway/state/signatures';
import {loggedIn, openPage, reach, restart, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string) => page.getByRole('button', {name}).last();
const amount = (page: Page) => page.getByRole('textbox', {name: '请输入对公账户打款的金额进行验证'});
const REMIT = '/order/mobile/signature/auth/payment/verify';

/** From the company's data to the question how much has arrived on its account. */
async function askForRemittance(page: Page) {
  await page.getByText('91330100MA273001X1').filter({visible: true}).waitFor();
  await button(page, '下一步').click();
  await page.getByRole('radio', {name: /对公打款/}).click();
  await button(page, '下一步').click();
  await page.getByText('杭州云栖商贸有限公司').last().waitFor();
  await button(page, '确定').click();
  await amount(page).waitFor();
}

async function enterAmount(page: Page) {
  const {signatureAuthLogId} = gateway.sent(REMIT)[0].given;
  await amount(page).fill(applicationBy(Number(signatureAuthLogId), gateway).remitted!);
  await button(page, '确定').click();
  await reach(page, 'Authenticationstatus');
  await page.getByText('认证成功').waitFor();
}

test('a company proves by a remittance who it is, though the app was closed until the money came', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await askForRemittance(page);

  await restart(page);
  await openPage(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await button(page, '查看进度').click();
  await button(page, '填写打款金额').click();
  await amount(page).fill('100');
  await button(page, '确定').click();
  await page.getByText('打款金额不正确').waitFor();
  await enterAmount(page);

  await button(page, '返回').click();
  await reach(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await reach(page, 'ApplicationDetail');
});

test('who has shown his face outside of the app finds the outcome on his return', async () => {
  const page = await start({}, loggedIn(gateway));
  const comeBack = () => page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));
  await openPage(page, 'Promotion');
  await button(page, '申请电子签章').click();
  await page.getByText('91330100MA273001X1').filter({visible: true}).waitFor();
  await button(page, '下一步').click();
  await page.getByRole('radio', {name: /支付宝/}).click();
  const facePage = page.waitForEvent('popup');
  await button(page, '下一步').click();
  const number = new URL((await facePage).url()).searchParams.get('no');
  pass(applicationBy(Number(number), gateway), 4);
  await comeBack();
  await page.getByText('认证成功').waitFor();
});

test('who has to prove first who he is comes back to the contract that he wants to sign', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'WaitConfirmElectronicContracts');
  await page.getByRole('button', {name: '确认电子合同', exact: true}).first().click();
  await page.getByText('电子签字章认证').click();
  await askForRemittance(page);
  await enterAmount(page);
  // The browser's way back leads past the pages that have left, too.
  await page.goBack();
  await page.getByRole('switch').click();
  await button(page, '签署电子合同').click();
  await reach(page, 'ElectronicContract');
});
