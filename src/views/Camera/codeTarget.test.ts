import {codeTarget} from './codeTarget';

const user = {memberId: 7, memberRoleId: 3};
const ORDER = 'https://h5/x?path=MycommodityDetails&orderId=12&buyerMemberId=7&buyerroleId=3';

test.each([
  ['a login', 'https://h5/login?authCode=a1&codeSign=vmCodeSign', 'ScanLoginConfirm', {code: 'a1'}],
  ['a login of somebody else', 'https://h5/login?authCode=a1&codeSign=other', undefined, undefined],
  ['an own order', ORDER, 'MycommodityDetails', {orderId: '12'}],
  ["another buyer's order", ORDER.replace('roleId=3', 'roleId=4'), undefined, undefined],
  [
    'a team',
    'https://h5/x?teamId=5&commodityId=9&skuId=8&shopId=99',
    'StocksSourcingDetailGroup',
    {commodityId: '9', skuId: '8', h5ShopId: '99', h5TeamId: '5'},
  ],
  ['goods on inquiry', 'shopId=88&commodityId=9&priceType=2', 'SoleSourcingDetail', {commodityId: 9}],
  ['goods of another mall', 'shopId=89&commodityId=9&priceType=1', undefined, undefined],
  ['any other text', 'hello', undefined, undefined],
])('%s', (_what, text, page, params) => {
  expect(codeTarget(text, {user, shopId: 88})).toEqual(page && {page, params});
});

test('without a login no order opens', () => {
  expect(codeTarget(ORDER, {user: null, shopId: 88})).toBeUndefined();
});
