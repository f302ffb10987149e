import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {OrderProduct} from '@/api/types/order';
import {freightItems} from '@/services/order/amounts';
import {orderProduct} from '@/services/order/orderBody';
import {lineOf} from '@/services/order/shops';
import {CODE_SUCCESS} from '@/services/request';
import {joinTexts} from '@/services/text';
import type {PurchaseLine} from './purchaseList';
import type {ShopAndSiteRecord} from './shopTypes';

// What `initOrderList` asks the gateway for. No page uses it: see `FullConfirmOrderStore`.

/** A line of the store's purchase list on its way into an order, at the price that the list shows. */
const orderLineOf = (line: PurchaseLine) => ({...lineOf(line), estimatePrice: line.price});

/** The freight to an address; null when the gateway does not tell it. */
export async function freightOf(
  lines: PurchaseLine[],
  address: AddressRecord | null,
): Promise<number | null> {
  const productFreightDetailList = freightItems(lines.map(orderLineOf));
  if (!address?.id || !productFreightDetailList.length) return 0;
  const body = {receiverAddressId: address.id, productFreightDetailList};
  const reply = await PublicApi.postOrderBuyerProductFreeFreight(body).catch(() => null);
  return reply?.code === CODE_SUCCESS ? Number(reply.data) : null;
}

/** The lines as an order takes them, with the places where the buyer fetches them. Each place is asked for once. */
export async function productsOf(
  lines: PurchaseLine[],
  mall: ShopAndSiteRecord | null,
): Promise<OrderProduct[]> {
  const products = lines.map(line => orderProduct(orderLineOf(line), mall));
  const ids = [...new Set(products.flatMap(({addressId}) => addressId || []))];
  const replies = await Promise.all(
    ids.map(id => PublicApi.getLogisticsShipperAddressGet({id}).catch(() => null)),
  );
  return products.map(product => {
    const place = product.addressId && replies[ids.indexOf(product.addressId)]?.data;
    if (!place) return product;
    const address = joinTexts(place.provinceName, place.cityName, place.districtName, place.address);
    return {...product, address, receiver: place.shipperName, phone: place.phone};
  });
}
