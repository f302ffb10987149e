import type {Page} from 'playwright-core';
import {colleague} from '../sample-gateway/data/members';
import {loggedIn, openPage, reach, setUpApp} from './app';

const {gateway, start} = setUpApp();

const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const card = (page: Page, title: string) => page.getByRole('link', {name: title}).first();

/** From the list of a step to its page, and on. */
async function pass(page: Page, list: string, title: string, open: string, decide: string) {
  await openPage(page, list);
  await card(page, title).waitFor();
  await page.getByRole('button', {name: open, exact: true}).first().click();
  await button(page, decide).click();
  await reach(page, list);
  await card(page, title).waitFor({state: 'detached'});
}

test('goods are asked for, a colleague passes the request, and one of the answers is accepted and ordered', async () => {
  const auditor = await start({}, loggedIn(gateway, colleague.phone));
  await openPage(auditor, 'ListBox');
  await auditor.getByRole('tab', {name: /10\s*商品询价/}).waitFor();
  await auditor.getByText('待审核询价单(一级)').click();
  await card(auditor, '外勤三防笔记本').waitFor();

  const page = await start({}, loggedIn(gateway));
  // Other goods are another request, also while the first one lies beneath and has not been sent.
  for (const [code, commodityId, name] of [
    ['ShopSoleSourcingDetail', 1012, '暖屿 全自动研磨一体咖啡机'],
    ['SoleSourcingDetail', 1027, '星砾 X5 Pro 12+512G 影像旗舰'],
  ] as const) {
    await openPage(page, code, {commodityId});
    await button(page, '在线询价').click();
    await button(page, '确认').click();
    await reach(page, 'EditRfqOrder');
    await page.getByText(name).filter({visible: true}).first().waitFor();
  }
  const summary = page.getByPlaceholder('请输入询价摘要');
  await summary.fill('年会奖品手机'.repeat(6));
  await button(page, '提交').click();
  await page.getByText('询价摘要不能超过60个字符').first().waitFor();
  await summary.fill('年会奖品手机');

  await page.getByText('已选择1件商品').click();
  await page.getByLabel('数量').filter({visible: true}).fill('12');
  await button(page, '确定').click();
  await page.getByText('x12').waitFor();
  await page.getByText('其他条件').click();
  await page.getByPlaceholder('点击填写').first().fill('含税');
  await button(page, '确定').click();
  await page.getByText('已填1项').waitFor();
  expect(await summary.inputValue()).toBe('年会奖品手机');
  await button(page, '提交').click();
  await page.getByText('询价单已保存，请提交审核').waitFor();
  await page.getByText('XJ7117').waitFor();
  // The browser keeps the way to the form's other page; what was sent doesn't come up again.
  const address = page.url();
  await page.goForward();
  await page.waitForURL(address);
  await button(page, '提交审核').click();
  await button(page, '提交询价单').click();
  await reach(page, 'EditRfqSubmitSuccess');
  await page.getByText('询价已提交成功，请等待询价处理结果').waitFor();
  await openPage(page, 'GoodsRfqRecord');
  await page.getByRole('link', {name: /审核询价单.*年会奖品手机/s}).click();
  await reach(page, 'GoodsRfqRecordDetail');

  // Back from another request the colleague finds the new one, in the list and in the count.
  await card(auditor, '外勤三防笔记本').click();
  await reach(auditor, 'AuditRfqOneAuditPreview');
  await auditor.goBack();
  await card(auditor, '年会奖品手机').waitFor();
  await auditor.goBack();
  await auditor.getByRole('tab', {name: /11\s*商品询价/}).waitFor();
  await pass(auditor, 'AuditRfqOne', '年会奖品手机', '审核', '审核通过');
  await pass(auditor, 'AuditRfqTwo', '年会奖品手机', '审核通过', '审核通过');
  await page.goBack();
  await page.getByRole('link', {name: /提交询价单.*年会奖品手机/s}).waitFor();
  await pass(page, 'SubmitRfq', '年会奖品手机', '提交', '提交询价单');

  const answer = '年会奖品手机（整批交付）';
  await pass(page, 'SubmitQuote', answer, '提交审核', '接受报价');
  await pass(auditor, 'AuditQuoteOne', answer, '审核', '审核通过');
  await pass(auditor, 'AuditQuoteTwo', answer, '审核', '审核通过');
  await pass(page, 'ConfirmQuote', answer, '确认报价', '接受报价');

  await openPage(page, 'InquiryQuotationList', {keyword: answer});
  await button(page, '生成订单').click();
  await reach(page, 'InquiryQuotationDetail');
  await button(page, '生成订单').click();
  await reach(page, 'ConfirmOrder');
  await page.getByText('44148.96').last().waitFor();
  await page.getByRole('button', {name: /^支付方式/}).click();
  await page.getByRole('radio', {name: '微信'}).click();
  await button(page, '确定').click();
  await button(page, '提交订单').click();
  await button(page, '支付成功 / Paid').click();
  await button(page, '查看详情').click();
  await reach(page, 'MycommodityDetails');
  await page.getByText('￥3679.08').last().waitFor();
});

test('a request is turned down among the inquiries; who wrote it changes it, and submits it anew', async () => {
  const page = await start({}, loggedIn(gateway));
  await openPage(page, 'InquiryListLayout', {keyword: '外勤'});
  await page.getByRole('tab', {name: '待审核(一级)'}).click();
  await button(page, '审核').click();
  await button(page, '审核不通过').click();
  await page.getByPlaceholder('点击输入不通过的原因').fill('请改为租用');
  await button(page, '确认').click();
  await reach(page, 'InquiryListLayout');
  await card(page, '市场部轻薄本采购').waitFor();
  expect(await card(page, '外勤三防笔记本').count()).toBe(0);

  await openPage(page, 'AddRfq');
  await button(page, '搜索').click();
  await page.getByPlaceholder('询价单号/询价单摘要 搜索').last().fill('外勤');
  await page.keyboard.press('Enter');
  await card(page, '设计部笔记本更新').waitFor({state: 'detached'});
  await button(page, '修改').click();
  const summary = page.getByPlaceholder('请输入询价摘要');
  await summary.fill('外勤笔记本租用');
  gateway.answer('POST', '/transaction/mobile/inquiry/list/update', {
    code: 1001,
    message: '系统繁忙',
    times: 1,
  });
  await button(page, '提交').click();
  await page.getByText('系统繁忙').waitFor();
  expect(await summary.inputValue()).toBe('外勤笔记本租用');
  await button(page, '提交').click();
  await reach(page, 'AddRfq');
  await card(page, '外勤笔记本租用').waitFor();
  await button(page, '提交审核').waitFor();
});

test('records go on after a full page, also where the gateway has counted no more', async () => {
  const page = await start({}, loggedIn(gateway));
  const path = '/transaction/mobile/inquiry/add/list';
  const data = Array.from({length: 10}, (_, index) => ({id: 9000 + index, details: `第${index + 1}单`}));
  gateway.answer('GET', path, {data: {data, totalCount: 10}, times: 1});
  await openPage(page, 'InquiryListLayout');
  await page.getByText('第10单').scrollIntoViewIfNeeded();
  await page.getByText('没有更多啦~').waitFor();
  expect(gateway.sent(path).map(({given}) => given.current)).toEqual(['1', '2']);
});
