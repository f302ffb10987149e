import {useEffect, useMemo, useState} from 'react';
import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {allLines} from '@/services/order/amounts';
import {fnGetSkuId, type OrderLine, type OrderLinesByShop} from '@/services/order/lines';
import {fnInitListCalculate, withPrices} from '@/services/order/prices';
import {useLoaded} from '@/services/useLoaded';
import {useEntered} from '@/services/useUnsent';
import {useStores} from '@/stores';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';

/** What the buyer asks of a vendor. */
type Wishes = Pick<OrderLine, 'remark' | 'delivery'>;
type Remark = {text?: string; goods: number[]};

/** The goods of a line, in whatever size or colour. */
const goodsOf = ({commodityId, skuId}: OrderLine) => commodityId ?? fnGetSkuId(skuId);

const eachShop = (lines: OrderLinesByShop, change: (shop: OrderLine[], key: string) => OrderLine[]) =>
  Object.fromEntries(Object.entries(lines).map(([key, shop]) => [key, change(shop, key)]));

/** The goods of the order by vendor, at the gateway's newest prices. */
export function useOrderLines(mall: Pick<ShopAndSiteRecord, 'shopId'> | null) {
  const {purchaseOrderStore} = useStores();
  const navigation = usePageNavigation();
  // Read once: a page that opens above this one may begin another order there.
  const [opened] = useState(() => purchaseOrderStore.shopMessageStore ?? {});
  // Whoever went back to change the order finds what he has written, as long as some of those goods are in it.
  const remarks = useEntered<Record<string, Remark>>({});
  const [wishes, setWishes] = useState(() => {
    const written = Object.entries(remarks.value).filter(([key, {goods}]) =>
      opened[key]?.some(line => goods.includes(goodsOf(line))),
    );
    return Object.fromEntries(written.map(([key, {text}]): [string, Wishes] => [key, {remark: text}]));
  });

  const prices = useLoaded(
    () => {
      const items = allLines(opened)
        .filter(({isInquiry}) => !isInquiry)
        .map(line => fnInitListCalculate(line, mall, Boolean(line.isGroupPurchasing)));
      return items.length ? PublicApi.postMarketingMobileActivityGoodsPriceCalculate(items) : undefined;
    },
    [opened, mall],
    {refreshOnReturn: true},
  );
  const priced = useMemo(
    () => eachShop(opened, shop => withPrices(shop, prices.data ?? [])),
    [opened, prices.data],
  );
  const lines = useMemo(
    () =>
      eachShop(priced, (shop, key) =>
        shop.map((line, position) => (position ? line : {...line, ...wishes[key]})),
      ),
    [priced, wishes],
  );

  useEffect(() => {
    // Behind another page an answer must not take the place of an order that has begun there.
    if (navigation.isFocused()) purchaseOrderStore.setShopMessageStore(lines);
  }, [lines, navigation, purchaseOrderStore]);

  function wish(key: string, part: Wishes) {
    setWishes(all => ({...all, [key]: {...all[key], ...part}}));
    if (!('remark' in part)) return;
    remarks.value = {...remarks.value, [key]: {text: part.remark, goods: opened[key].map(goodsOf)}};
  }
  return {opened, lines, prices, wish};
}
