import {shopRecord, shops} from '../data/shops';
import {get, Refusal} from '../route';

export const shopRoutes = [
  // A channel knows its shops by their members.
  get('/template/mobile/memberShopMobile/findById', {id: 'id'}, ({id}) => {
    const shop = shops.find(shop => shop.id === id || shop.memberId === id);
    if (!shop) throw new Refusal('店铺不存在');
    return shopRecord(shop);
  }),
];
