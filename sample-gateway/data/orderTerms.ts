import type {DeliveryDateRules, PaymentFindResult, PayWay} from '../../src/api/types/order';
import {provinces} from './areas';
import {areasWithin} from './districts';
import {shops} from './shops';
import type {Sku} from './skus';

/** From which amount on a shop bears the carriage itself. */
export const freeDeliveryFrom = (storeId: number) => (storeId % 2 ? 500 : 1000);

type Carried = {memberId: number; templateId: number; refPrice: number; weight: number; count: number};

/** Where a parcel takes longest. */
const REMOTE = ['530000', '510000', '610000'];

/** What the first kilogram and each further one cost from a vendor to a province. */
function ratesOf(memberId: number, provinceCode?: string): [first: number, further: number] {
  const vendor = shops.find(shop => shop.memberId === memberId);
  if (!provinceCode || vendor?.provinceCode === provinceCode) return [8, 1.5];
  return REMOTE.includes(provinceCode) ? [18, 8] : [12, 3.5];
}

/** The carriage for goods of one or several vendors; each sends one parcel for each of its templates. */
export function freightTo(provinceCode: string | undefined, goods: Carried[]): number {
  const senders = new Set(goods.map(({memberId, templateId}) => `${memberId} ${templateId}`));
  const costs = [...senders].map(sender => {
    const parcel = goods.filter(({memberId, templateId}) => `${memberId} ${templateId}` === sender);
    const {memberId} = parcel[0];
    const storeId = shops.find(shop => shop.memberId === memberId)?.id ?? 0;
    const amount = parcel.reduce((sum, {refPrice, count}) => sum + refPrice * count, 0);
    if (amount >= freeDeliveryFrom(storeId)) return 0;
    const weight = parcel.reduce((sum, {weight, count}) => sum + weight * count, 0);
    const [first, further] = ratesOf(memberId, provinceCode);
    return first + Math.max(0, Math.ceil(weight) - 1) * further;
  });
  return costs.reduce((sum, cost) => sum + cost, 0);
}

const way = (payType: number, payTypeName: string, payChannel: number, payChannelName: string): PayWay => ({
  payType,
  payTypeName,
  payChannel,
  payChannelName,
  fundMode: 1,
});

const ONLINE = [
  way(1, '线上支付', 2, '微信'),
  way(1, '线上支付', 1, '支付宝'),
  way(1, '线上支付', 4, '余额支付'),
  way(1, '线上支付', 13, '银联支付'),
];
const TRANSFER = 5;
const OFFLINE = [way(2, '线下支付', TRANSFER, '线下转账'), way(4, '授信支付', 6, '授信支付')];

/** What few vendors take besides. */
const FURTHER = [
  way(1, '线上支付', 11, '微信小程序'),
  way(1, '线上支付', 12, '支付宝网页'),
  way(1, '线上支付', 15, '通联快捷支付'),
  way(1, '线上支付', 17, '云闪付'),
  way(5, '货到付款', 7, '货到付款'),
  way(6, '账期支付', 8, '账期支付'),
  way(6, '账期支付', 9, '月结支付'),
  way(6, '账期支付', 18, '商户代付'),
];
const TAKE_ALL = [4009];

/** Large machines are paid in two parts. */
const IN_PARTS_FROM = 1500;
/** Vendors who send a bill later. */
const ON_ACCOUNT = [4024, 4025];

/** Vendors without a bank account on record take no transfers. */
export const NO_TRANSFERS = [4005, 4006];

/** How an order can be paid. */
export function paymentOf(skus: Sku[]): PaymentFindResult {
  const isOnAccount = skus.every(({goods}) => ON_ACCOUNT.includes(goods.memberId));
  const isInParts = skus.some(({goods}) => goods.price >= IN_PARTS_FROM);
  // A transfer goes to one vendor's account.
  const vendors = new Set(skus.map(({goods}) => goods.memberId));
  const takesTransfers = vendors.size === 1 && !NO_TRANSFERS.some(memberId => vendors.has(memberId));
  const offline = OFFLINE.filter(({payChannel}) => payChannel !== TRANSFER || takesTransfers);
  const takeAll = skus.every(({goods}) => TAKE_ALL.includes(goods.memberId));
  const payNodes = [
    {payNode: '下单支付', payRate: 0.3},
    {payNode: '发货前支付', payRate: 0.7},
  ];
  return {
    required: !isOnAccount,
    payTypes: isOnAccount ? [] : [...ONLINE, ...offline, ...(takeAll ? FURTHER : [])],
    payNodes: isInParts ? payNodes : [],
  };
}

/** When a vendor delivers: some as they like, some on a day in a range of hours, some at any time that is wanted. */
export const deliveryDatesOf = (memberId: number): DeliveryDateRules => ({
  appointmentDay: memberId % 3 !== 0,
  days: memberId % 3 === 1 ? 7 : 15,
  deliveryTime: memberId % 3 === 1,
  paramList: [
    {startTime: '09:00', endTime: '12:00'},
    {startTime: '13:00', endTime: '18:00'},
    {startTime: '18:00', endTime: '21:00'},
  ],
});

const STREETS = ['科技路18号', '物流园东区6号库', '人民中路203号'];

/** Where a vendor's goods can be fetched: at his own store first, then in two large cities. */
export function pickupPlaces(memberId: number) {
  const shop = shops.find(shop => shop.memberId === memberId);
  if (!shop) return [];
  const cities = [...new Set([shop.cityCode, '330100', '310100'])];
  return cities.map((code, index) => {
    const province = provinces.find(({cities}) => cities.some(({cityCode}) => cityCode === code))!;
    const city = province.cities.find(({cityCode}) => cityCode === code)!;
    const [district] = areasWithin(code);
    const place = {
      provinceCode: province.provinceCode,
      provinceName: province.provinceName,
      cityCode: code,
      cityName: city.cityName,
      districtCode: district.code,
      districtName: district.name,
      address: STREETS[index],
    };
    return {
      ...place,
      // The vendor's own store has his id, as the goods name it.
      id: index ? memberId * 10 + index : memberId,
      storeId: shop.id,
      shipperName: `${shop.brand}${city.cityName.replace('市', '')}自提点`,
      phone: `400-800-${memberId}`,
      fullAddress: [province.provinceName, city.cityName, district.name, place.address].join(''),
      isDefault: index ? 0 : 1,
    };
  });
}

export const pickupPlaceById = (id: number) =>
  shops.flatMap(({memberId}) => pickupPlaces(memberId)).find(place => place.id === id);
