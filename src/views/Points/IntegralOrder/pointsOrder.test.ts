import {deliveryObstacle, type PreparedPointsOrder, pointsOrderBody} from './pointsOrder';

const HANGZHOU = {id: 5, receiverName: '林夏', provinceCode: '33', cityCode: '3301', districtCode: '330106'};
const NINGBO = {provinceCode: 33, isAllCity: false, cityCode: '3302', isAllRegion: true, regionCode: ''};
const WEST_LAKE = {...NINGBO, cityCode: 3301};
const PLACE = {id: 8, storeId: 2001, provinceCode: '33', fullAddress: '宁波市科技路88号', phone: '0574'};
const AWAY = {...PLACE, provinceCode: '31'};

function orderOf(
  deliveryType: number,
  areas: object[] | 'all',
  {address = HANGZHOU, ...more}: Partial<PreparedPointsOrder> = {},
): PreparedPointsOrder {
  const sold = areas === 'all' ? {isAllArea: true} : {isAllArea: false, commodityAreaList: areas};
  const logistics = {deliveryType, carriageType: 1, weight: 2, templateId: 31};
  const skuItem = {skuid: 500101, attributeName: '', unitName: '个', count: 3, showPrice: 1200};
  const commodity = {commodityId: 5001, deliveryType, logistics, skuItem, ...sold};
  const data = {supplyMembersId: 4001, supplyMembersRoleId: 4201, commodity};
  return {data, address, user: {name: '林夏', phone: '138'}, ...more} as unknown as PreparedPointsOrder;
}
const fetchedAt = (logisticsMessage: object) => ({choice: {Index: 1, logisticsMessage}}) as never;
const sent = (logisticsMessage: object) => ({choice: {Index: 0, logisticsMessage}}) as never;

const ADDRESS = 'confirmOrder.rectiving-address';
const AREA = 'confirmOrder.out-of-area';
test.each([
  ['sold in this city and another one', orderOf(1, [NINGBO, WEST_LAKE]), null],
  ['sold in another city', orderOf(1, [NINGBO]), AREA],
  ['sold nowhere', orderOf(1, []), AREA],
  ['sold everywhere, without an address', orderOf(1, 'all', {address: null}), ADDRESS],
  ['to be fetched in the province, wherever they are sold', orderOf(2, [], {pickup: PLACE}), null],
  ['to be fetched in another province', orderOf(2, 'all', {pickup: AWAY}), AREA],
  ['to be fetched, without an address', orderOf(2, 'all', {pickup: PLACE, address: null}), null],
  ['to be fetched at a place that is not known', orderOf(2, 'all'), AREA],
  ['fetched by choice, far away', orderOf(4, 'all', fetchedAt(AWAY)), AREA],
  ['sent after all', orderOf(4, 'all', sent(AWAY)), null],
  ['without delivery', orderOf(3, [], {address: null}), null],
])('goods %s', (_, order, obstacle) => expect(deliveryObstacle(order)).toBe(obstacle));

const atPlace = {deliveryType: 2, address: '宁波市科技路88号', receiver: '林夏', phone: '138'};
test.each([
  [
    'by logistics',
    orderOf(1, 'all'),
    {storeId: null, product: {deliveryType: 1, weight: 2, logisticsTemplateId: 31}},
    5,
  ],
  ['fetched', orderOf(2, 'all', {pickup: PLACE}), {storeId: 2001, product: atPlace}, undefined],
  ['fetched by choice', orderOf(4, 'all', fetchedAt(PLACE)), {storeId: 2001, product: atPlace}, 5],
  [
    'without delivery',
    orderOf(3, 'all'),
    {storeId: null, product: {deliveryType: 3, address: ''}},
    undefined,
  ],
])('the body of an order %s', (_, order, body, consigneeId) => {
  const sentBody = pointsOrderBody(order);
  expect(sentBody).toMatchObject(body);
  expect(sentBody.consignee?.consigneeId).toBe(consigneeId);
});
