import {existsSync} from 'node:fs';
import type {RequestOptions} from '@/services/request';
import {request} from '@/services/request';
import {MemberApi, PublicApi} from '.';
import {lazyService} from './lazyService';
import {loaders} from './loaders';

jest.mock('@/services/request', () => ({request: jest.fn(async () => ({code: 1000}))}));
const requestMock = jest.mocked(request);

type Call = (argument?: unknown, options?: object) => Promise<unknown>;

async function sentBy(call: Call, ...args: Parameters<Call>): Promise<[string, RequestOptions]> {
  requestMock.mockClear();
  await call(...args);
  return requestMock.mock.calls[0];
}

/** "getSRMPage" gives "GetSrmPage": a run keeps its first capital, and the one that begins a word. */
function capitalised(pathWord: string): string {
  const word = pathWord[0].toUpperCase() + pathWord.slice(1);
  return word.replace(/([A-Z])([A-Z]+)(?=[A-Z][a-z])|([A-Z])([A-Z]+)(?![A-Za-z])/g, (_, a, b, c, d) =>
    a ? a + b.toLowerCase() : c + d.toLowerCase(),
  );
}

test.each([
  ['marketing', 131, 129],
  ['transaction', 81, 74],
  ['report', 41, 18],
  ['pay', 96, 69],
  ['settle', 140, 91],
  ['afterSale', 145, 93],
  ['member', 804, 595],
  ['template', 141, 68],
  ['order', 240, 245],
  ['manage', 155, 99],
  ['product', 213, 197],
  ['search', 91, 58],
  ['logistics', 55, 46],
  ['support', 18, 19],
] as const)('%s has %d GET and %d POST endpoints, named after their paths', async (service, gets, posts) => {
  const functions = Object.entries(await loaders[service]()) as [string, Call][];
  const unconfirmed = existsSync(`${__dirname}/${service}/unconfirmed.ts`)
    ? Object.keys(require(`./${service}/unconfirmed`))
    : [];
  const counts = {GET: 0, POST: 0};
  const expectedNames = [];
  for (const [name, call] of functions) {
    const [path, {method}] = await sentBy(call);
    const words = path.split(/[/-]/).filter(Boolean);
    expectedNames.push((method === 'GET' ? 'get' : 'post') + words.map(capitalised).join(''));
    if (!unconfirmed.includes(name)) counts[method as 'GET' | 'POST']++;
  }
  expect(functions.map(([name]) => name)).toEqual(expectedNames);
  expect(counts).toEqual({GET: gets, POST: posts});
});

test.each([
  ['getManageAreaFindCityByIp', '/manage/area/findCityByIP'],
  ['getManageMobileAreaFindByPCode', '/manage/mobile/area/findByPCode'],
  ['getOrderQualityGetSrmQualityOrderPage', '/order/quality/getSRMQualityOrderPage'],
  ['getOrderQualityGetB2BQualityOrderPage', '/order/quality/getB2BQualityOrderPage'],
  ['postOrderMobileCreateB2b', '/order/mobile/create/b2b'],
  ['getAsReturnGoodsPageByIm', '/as/returnGoods/pageByIM'],
  ['postPaasCountryAreaAdd', '/paas/country/area/add'],
  ['getWarehouseMobileWarehouseAll', '/warehouse/mobile/warehouse/all'],
  [
    'getTransactionMobileNotarizeEnquiryQuotedPriceAffirmList',
    '/transaction/mobile/notarize/enquiry/quoted/price/affirm/list/',
  ],
  [
    'postMemberLifecycleRuleCheckSubMemberOrderPermission',
    '/member/lifecycle/rule/check/sub-member/order/permission',
  ],
] as const)('PublicApi.%s asks for %s', async (name, path) => {
  expect((await sentBy(PublicApi[name] as Call))[0]).toBe(path);
});

test('a GET function sends a query, a POST function a body, and call options win', async () => {
  const query = {current: 1};
  const [, read] = await sentBy(PublicApi.getMemberOrgTree as Call, query, {showError: false});
  expect(read).toEqual({params: query, method: 'GET', ctlType: 'none', showError: false});

  const list = [{code: 1, sort: 2}];
  const [, written] = await sentBy(PublicApi.postReportMobileMenuSaveCommonlyUsedApp as Call, list, {
    timeout: 5,
  });
  expect(written).toEqual({data: list, method: 'POST', ctlType: 'message', timeout: 5});
});

test('each call has options of its own, which the request layer may change', async () => {
  const options = {headers: {shopId: 7}};
  const [, first] = await sentBy(PublicApi.getMemberOrgTree as Call, {}, options);
  const [, second] = await sentBy(PublicApi.getMemberOrgTree as Call, {}, options);
  expect(first).not.toBe(second);
  expect(first).not.toBe(options);
});

test('a service is loaded by the first call, not by reading a name', async () => {
  const getAreas = jest.fn(async () => 'areas');
  const load = jest.fn(async () => ({getAreas}));
  const service = lazyService('AreaApi', load);
  const read = service.getAreas;
  expect(service.getAreas).toBe(read);
  expect(load).not.toHaveBeenCalled();
  await expect(read()).resolves.toBe('areas');
});

test('PublicApi and the service modules share their functions, and a test can replace one', async () => {
  expect(PublicApi.getMemberOrgTree).toBe(MemberApi.getMemberOrgTree);
  const replaced = jest.spyOn(PublicApi, 'getMemberOrgTree').mockRejectedValue('replaced');
  await expect(PublicApi.getMemberOrgTree()).rejects.toBe('replaced');
  replaced.mockRestore();
  await expect(PublicApi.getMemberOrgTree()).resolves.toEqual({code: 1000});
});

test('unknown names', async () => {
  expect(await PublicApi).toBe(PublicApi);
  expect(PublicApi).not.toHaveProperty('getNowhereList');
  const {getMemberNowhere} = PublicApi as unknown as Record<string, Call>;
  await expect(getMemberNowhere()).rejects.toThrow('MemberApi has no function getMemberNowhere');
});
