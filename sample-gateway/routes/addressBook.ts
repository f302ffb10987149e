import {areasWithin} from '../data/districts';
import {shops} from '../data/shops';
import {get, memberGet, Refusal} from '../route';
import {addressBook} from '../state/addresses';

const nameOf = (code: string, parent: string) => areasWithin(parent).find(area => area.code === code)?.name;

export const addressBookRoutes = [
  memberGet('/logistics/mobile/receiverAddress/list/default', {}, (_, call) => addressBook(call)),
  // Vendors send from the city of their shop.
  get('/logistics/mobile/shipperAddress/get', {id: 'id'}, ({id}) => {
    const shop = shops.find(({memberId}) => memberId === id);
    if (!shop) throw new Refusal('发货地址不存在');
    const {provinceCode, cityCode, memberName: shipperName} = shop;
    const [district] = areasWithin(cityCode);
    return {
      id,
      shipperName,
      provinceCode,
      provinceName: nameOf(provinceCode, ''),
      cityCode,
      cityName: nameOf(cityCode, provinceCode),
      districtCode: district?.code,
      districtName: district?.name,
    };
  }),
];
