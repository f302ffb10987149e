import type {AddressRecord} from '../../src/api/types/address';
import {kept, type MemberCall} from '../route';

const address = (id: number, more: Partial<AddressRecord>): AddressRecord => ({
  id,
  receiverName: '林夏',
  phone: '13800138000',
  areaCode: '+86',
  provinceCode: '330000',
  provinceName: '浙江省',
  cityCode: '330100',
  cityName: '杭州市',
  districtCode: '330106',
  districtName: '西湖区',
  streetCode: '330106002',
  streetName: '西溪街道',
  address: '文三路478号华星时代广场12层',
  postalCode: '310012',
  isDefault: 0,
  ...more,
});

/** 陈禾's shop. */
const shop = (id: number, more: Partial<AddressRecord>) =>
  address(id, {
    phone: '13800138002',
    provinceCode: '320000',
    provinceName: '江苏省',
    cityCode: '320500',
    cityName: '苏州市',
    districtCode: '320508',
    districtName: '姑苏区',
    streetCode: '320508001',
    streetName: '平江街道',
    address: '平江路128号禾木商行',
    postalCode: '215005',
    isDefault: 1,
    ...more,
  });

/** The books of 陈禾 and 林夏, who have used the app before. */
const booksOf = (ofShop: AddressRecord, entries: () => AddressRecord[]) =>
  kept(
    () =>
      new Map([
        [3001, entries()],
        [3003, [{...ofShop}]],
      ]),
  );

const receivers = booksOf(shop(6511, {receiverName: '陈禾'}), () => [
  address(6501, {isDefault: 1}),
  address(6502, {
    receiverName: '云栖仓库',
    districtCode: '330108',
    districtName: '滨江区',
    streetCode: '330108001',
    streetName: '长河街道',
    address: '江南大道3900号2号仓',
  }),
  address(6503, {
    receiverName: '陈工',
    phone: '13900139000',
    provinceCode: '310000',
    provinceName: '上海市',
    cityCode: '310100',
    cityName: '上海市',
    districtCode: '310104',
    districtName: '徐汇区',
    streetCode: '310104001',
    streetName: '徐家汇街道',
    address: '漕溪北路88号圣爱大厦1603室',
  }),
]);

/** Where members send goods from. */
const shippers = booksOf(shop(6561, {receiverName: undefined, shipperName: '陈禾'}), () => [
  address(6551, {
    receiverName: undefined,
    shipperName: '云栖退货组',
    phone: '13700137000',
    districtCode: '330108',
    districtName: '滨江区',
    streetCode: '330108001',
    streetName: '长河街道',
    address: '江南大道3900号2号仓退货口',
    isDefault: 1,
  }),
]);

const bookOf = (books: typeof receivers) => (call: MemberCall) => {
  const {memberId} = call.member;
  if (!books(call).has(memberId)) books(call).set(memberId, []);
  return books(call).get(memberId)!;
};

export const addressBook = bookOf(receivers);
export const shipperBook = bookOf(shippers);
