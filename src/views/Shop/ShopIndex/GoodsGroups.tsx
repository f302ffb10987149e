import {observer} from 'mobx-react-lite';
import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import type {GoodsGroup, ShopHome} from '@/api/types/mall';
import {NearScreen} from '@/components/NearScreen';
import {MOST_GOODS, PICKED} from '@/components/SuggestedGoods/goodsArea';
import {usePageNavigation} from '@/services/navigation';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {GroupCard} from './GroupCard';
import {useOpenGoods} from './useOpenGoods';

/** So many goods picked by hand are asked for, for all groups together. */
const MOST_PICKED = 80;
const HEIGHT = 680;

type GroupProps = {shop: ShopHome; group: GoodsGroup};

/** The goods that a shop puts forward, in groups. Each loads, or fails, by itself when the page comes near it. */
export const GoodsGroups = observer(function GoodsGroups({
  shop,
  groups,
}: {
  shop: ShopHome;
  groups: GoodsGroup[];
}) {
  const shopId = useStores().userStore.shopAndSite?.shopId;
  const idInList = groups.flatMap(({idList}) => idList ?? []).join(',');
  const picked = useLoaded(
    () =>
      idInList
        ? PublicApi.getMarketingAdornGoodsListAdorn({idInList, shopId, current: 1, pageSize: MOST_PICKED})
        : undefined,
    [idInList, shopId],
    {keepsOld: true},
  );
  return groups.map((group, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two groups may have one title
    <NearScreen key={index} height={HEIGHT}>
      {Number(group.manageWay) === PICKED ? (
        <PickedGroup shop={shop} group={group} picked={picked} />
      ) : (
        Boolean(group.manageWay) && <AreaGroup shop={shop} group={group} />
      )}
    </NearScreen>
  ));
});

/** Goods that the shop has picked one by one. */
function PickedGroup({shop, group, picked}: GroupProps & {picked: LoadedAnswer<Page<Commodity>>}) {
  const navigation = usePageNavigation();
  const idInList = group.idList ?? [];
  return (
    <GroupCard
      title={group.title}
      goods={picked}
      pick={({id}) => idInList.some(picked => Number(picked) === Number(id))}
      onMore={() => navigation.navigate('ShopSearch', {shopId: shop.id, type: 'shop', idInList})}
    />
  );
}

/** What sells best, the newest, and other choices that the gateway makes. */
const AreaGroup = observer(function AreaGroup({shop, group}: GroupProps) {
  const {userStore, locationStore} = useStores();
  const openGoods = useOpenGoods(shop);
  const shopId = userStore.shopAndSite?.shopId;
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const {manageWay: type, categoryId, num} = group;
  const {memberId, roleId: memberRoleId} = shop;
  const goods = useLoaded(
    () =>
      PublicApi.getMarketingMobileActivityGoodsAreaAdorn({
        type,
        shopId,
        memberId,
        memberRoleId,
        customerCategoryId: categoryId,
        current: 1,
        pageSize: Number(num) || MOST_GOODS,
        provinceCode,
        cityCode,
      }),
    [type, categoryId, num, shopId, memberId, memberRoleId, provinceCode, cityCode],
    {keepsOld: true},
  );
  return <GroupCard title={group.title} goods={goods} onMore={() => openGoods(categoryId)} />;
});
