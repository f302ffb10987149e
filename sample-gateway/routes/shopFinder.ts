import {provinces} from '../data/areas';
import {goods} from '../data/goods';
import {channelOwners, type Owner, ownerRecord} from '../data/owners';
import {pointsGoods} from '../data/points';
import {type Shop, shopRecord, shops} from '../data/shops';
import {get, page, post, Refusal} from '../route';
import {goodsRow} from './goods';

const MOST_GOODS = 3;
/** Orders by credit. */
const RISING = 1;
const FALLING = 2;

const goodsOf = (shop: Shop) => goods.filter(({storeId}) => storeId === shop.id);

export const shopWithBestSellers = (shop: Shop) => ({
  ...shopRecord(shop),
  productList: goodsOf(shop)
    .sort((one, other) => other.sold - one.sold)
    .slice(0, MOST_GOODS)
    .map(goodsRow),
});

const CITY = {provinceCode: 'id?', cityCode: 'id?'} as const;

/** 西安: the last city on the map, which no shop delivers to yet. */
const WITHOUT_SHOPS = 610100;
const shopsFor = (cityCode?: number) => (cityCode === WITHOUT_SHOPS ? [] : [...shops]);

const ALL_CITIES = '所有';
const MOST_POPULAR = 9;

/** Where a shop has its warehouses: "浙江省/宁波市,浙江省/所有". The larger ones have two. */
function areasOf({provinceCode, cityCode, id}: Shop) {
  const home = provinces.find(province => province.provinceCode === provinceCode)!;
  const {cityName} = home.cities.find(city => city.cityCode === cityCode)!;
  if (id % 4 === 0) return `${home.provinceName}/${ALL_CITIES}`;
  return [`${home.provinceName}/${cityName}`, ...(id % 4 === 1 ? ['上海市/上海市'] : [])].join(',');
}

/** What channels give to the members that they want to win. */
const INVITE_CODES: Record<string, Owner | undefined> = {HD2026: channelOwners[0], HN2026: channelOwners[1]};

/** Its advert fills the page. */
const SIGNATURE_PAGE = 7;

export const shopFinderRoutes = [
  get(
    '/template/mobile/memberShopMobile/memberShopList',
    {
      current: 'id',
      pageSize: 'id',
      memberName: 'text?',
      orderType: 'id?',
      categoryId: 'id?',
      ...CITY,
    },
    ({memberName = '', orderType, categoryId, cityCode, ...paging}) => {
      const found = shopsFor(cityCode).filter(
        shop =>
          memberName.split(/\s+/).every(word => `${shop.name}${shop.memberName}`.includes(word)) &&
          (!categoryId || goodsOf(shop).some(({categoryIds}) => categoryIds.includes(categoryId))),
      );
      const direction = orderType === RISING ? 1 : orderType === FALLING ? -1 : 0;
      found.sort((one, other) => direction * (one.creditPoint - other.creditPoint));
      return page(found.map(shopWithBestSellers), paging);
    },
  ),

  get('/template/mobile/memberShopMobile/popularStore', CITY, ({cityCode}) =>
    shopsFor(cityCode)
      .sort((one, other) => other.creditPoint - one.creditPoint)
      .slice(0, MOST_POPULAR)
      .map(shop => ({...shopWithBestSellers(shop), areas: areasOf(shop)})),
  ),
  get('/manage/contentAdvert/findAllByColumnType', {columnType: 'id'}, ({columnType}) => [
    {
      imageUrl:
        columnType === SIGNATURE_PAGE ? '/pictures/screen/signature.svg' : '/pictures/head/channel.svg',
    },
  ]),
  get('/manage/area/findProvinceCity', {}, () =>
    provinces.map(({cities, ...province}) => ({
      ...province,
      cityList: cities.map(({cityCode, cityName}) => ({cityCode, cityName})),
    })),
  ),
  post(
    '/search/commodity/template/searchCommodityList',
    {current: 'id', pageSize: 'id', idInList: 'ids', priceTypeList: 'ids', ...CITY},
    ({idInList, ...paging}) =>
      page(pointsGoods.filter(({id}) => idInList.includes(id)).map(goodsRow), paging),
  ),

  get('/template/mobile/memberChannelMobile/findCurrMemberSuperiorChannel', {memberName: 'text'}, fields =>
    channelOwners.filter(({memberName}) => memberName.includes(fields.memberName.trim())).map(ownerRecord),
  ),
  get('/template/mobile/memberChannelMobile/findByInviteCode', {inviteCode: 'text'}, ({inviteCode}) => {
    const channel = INVITE_CODES[inviteCode.toUpperCase()];
    if (!channel) throw new Refusal('邀请码不存在或已失效');
    return ownerRecord(channel);
  }),
];
