import {goodsByIds} from '../data/goods';
import {owners} from '../data/owners';
import {shopProfile, shops} from '../data/shops';
import {commodityRecord, isOnShelf} from '../data/skus';
import {type Call, memberGet, memberPost, page} from '../route';
import {collectedGoods, collectedShops} from '../state/collection';
import {listPrice} from '../state/prices';
import {membershipsOf} from '../state/standings';
import {forgetVisits, visitsOf} from '../state/visits';

const PAGE = {current: 'id', pageSize: 'id'} as const;

const collection = (call: Call) =>
  goodsByIds(collectedGoods(call)).map(goods => ({
    commodity: {...commodityRecord(goods), min: listPrice(goods)},
    type: 1,
    isPublish: isOnShelf(goods),
  }));

const collectedShopRecords = (call: Call) =>
  collectedShops(call).flatMap(id => {
    const shop = shops.find(shop => shop.id === id);
    return shop ? {...shopProfile(shop), status: 1} : [];
  });

const visitRecords = (call: Call) =>
  visitsOf(call).flatMap(({id, goodsId, time}) =>
    goodsByIds([goodsId]).map(goods => ({
      id,
      commodityId: goods.id,
      commodityName: goods.name,
      mainPic: goods.mainPic,
      sold: goods.sold,
      unitName: goods.unitName,
      min: listPrice(goods),
      isPublish: isOnShelf(goods),
      createTime: time,
    })),
  );

/** The member's card at each of his upper members. */
const cards = (call: Call) =>
  membershipsOf(call).map(({upperMemberId, points, cashback}) => {
    const shop = shops.find(({memberId}) => memberId === upperMemberId);
    const upper = shop ? shopProfile(shop) : owners.find(({memberId}) => memberId === upperMemberId);
    return {
      upperMemberId,
      upperRoleId: upper?.roleId,
      upperMemberName: upper?.memberName,
      logo: upper?.logo,
      currentPoint: points,
      sumReturnMoney: cashback,
    };
  });

export const mineRoutes = [
  memberGet('/search/mobile/shop/commodityCollect/getCommodityCollectList', PAGE, (paging, call) =>
    page(collection(call), paging),
  ),
  memberGet(
    '/search/mobile/shop/commodityCollectChannel/getCommodityCollectList',
    {...PAGE, channelMemberId: 'id?'},
    (paging, call) => page(collection(call), paging),
  ),
  memberGet('/template/mobile/memberShopMobile/collectList', PAGE, (paging, call) =>
    page(collectedShopRecords(call), paging),
  ),
  memberGet('/search/mobile/shop/browseRecord/getBrowseRecordList', PAGE, (paging, call) =>
    page(visitRecords(call), paging),
  ),
  memberPost('/search/mobile/shop/browseRecord/deleteBrowseRecord', {idList: 'ids'}, ({idList}, call) =>
    forgetVisits(idList, call),
  ),
  memberPost('/search/mobile/shop/browseRecord/clearBrowseRecord', {}, (_, call) =>
    forgetVisits(
      visitsOf(call).map(({id}) => id),
      call,
    ),
  ),
  memberGet('/member/mobile/info/mine/page', PAGE, (paging, call) => page(cards(call), paging)),
];
