import {PublicApi} from '@/api';
import type {SkuRecord} from '@/api/types/commodity';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {usePageNavigation} from '@/services/navigation';
import {type OrderLine, type OrderLinesByShop, shopKey} from '@/services/order/lines';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {type Onward, useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';

/** What the gateway knows of the SKUs, by their ids. */
export type Skus = Map<number, SkuRecord>;

type Purchase = {
  /** The SKUs to be bought. */
  skuIds: (number | undefined)[];
  /** What is given along. An order without it can still be made. */
  giftIds?: (number | undefined)[];
  toLine: (sku: SkuRecord, skus: Skus) => OrderLine;
};

/** Takes goods straight to checkout, past the purchase list. */
export function useBuyAtOnce() {
  const {purchaseOrderStore} = useStores();
  const navigation = usePageNavigation();

  async function toCheckout({skuIds, giftIds = [], toLine}: Purchase): Promise<Onward> {
    const wanted = skuIds.map(Number);
    const skus = await findSkus([...wanted, ...giftIds.map(Number)]);
    // Part of what was asked for is no order: the buyer would pay for something else.
    if (!wanted.length || !wanted.every(id => skus.has(id)))
      return () => Toast.show(formatMessage({id: 'discount.buy.refused'}));
    return () => {
      const bought = [...skus.values()].filter(({id}) => wanted.includes(Number(id)));
      purchaseOrderStore.setShopMessageStore(byVendor(bought.map(sku => toLine(sku, skus))));
      navigation.navigate('ConfirmOrder');
    };
  }

  const [buy] = useSubmit((purchase: Purchase) => LoadingOverlay.during(toCheckout(purchase)));
  return buy;
}

async function findSkus(ids: number[]): Promise<Skus> {
  const idList = [...new Set(ids.filter(Boolean))];
  if (!idList.length) return new Map();
  const {code, data} = await PublicApi.postProductCommodityGetCommodityByCommoditySkuIdList({idList});
  return new Map(code === CODE_SUCCESS ? data?.map(sku => [Number(sku.id), sku]) : []);
}

function byVendor(lines: OrderLine[]): OrderLinesByShop {
  const shops: OrderLinesByShop = {};
  for (const line of lines) {
    const key = shopKey(line.memberId);
    shops[key] = [...(shops[key] ?? []), line];
  }
  return shops;
}
