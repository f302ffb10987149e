import type {CommodityDetail} from '@/api/types/commodity';
import type {PurchaseRecord} from '@/api/types/purchase';
import {addMoney, multiplyMoney, writeMoney} from '@/services/money';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {fnGetPriceAndAction} from '@/services/order/lines';

// The rules of the purchase-list model, which no page uses: see `FullConfirmOrderStore`.

export type PurchaseLine = PurchaseRecord & {
  /** Store, commodity and price record: "5-9-77". */
  key: string;
  /** What the buyer pays for one piece, and for all of them as it is written. */
  price: number;
  total: string;
};

export type PurchaseCommodity = {
  commodity: CommodityDetail;
  /** Factor of the member price. */
  parameter?: number;
  lines: PurchaseLine[];
};

/** Under "store-" and the store's id its commodities, each under "commodity-" and its id. */
export type PurchaseList = Record<string, Record<string, PurchaseCommodity>>;

/** Two decimals; an amount of a cent at most has three, or the cheapest goods would cost nothing. */
export const writeTotal = (amount: number): string => writeMoney(amount, amount > 0.01 ? 2 : 3);

export const sumOfLines = (lines: PurchaseLine[]): number =>
  Number(writeTotal(addMoney(...lines.map(({total}) => total))));

const commodityKey = ({commodityUnitPrice: {commodity}}: PurchaseRecord) =>
  `${commodity.storeId}-${commodity.id}`;
const lineKey = (row: PurchaseRecord) => `${commodityKey(row)}-${row.commodityUnitPrice.id}`;

export const memberPrices = (rows: PurchaseRecord[]): Record<string, number | undefined> =>
  Object.fromEntries(rows.map(row => [commodityKey(row), row.parameter]));

export function groupByStore(
  rows: PurchaseRecord[],
  factors: Record<string, number | undefined>,
): PurchaseList {
  const list: PurchaseList = {};
  for (const row of rows) {
    const {commodity, unitPrice} = row.commodityUnitPrice;
    const parameter = factors[commodityKey(row)];
    const factor = (commodity.isMemberPrice && parameter) || 1;
    const isQuoted = commodity.priceType === PRICE_TYPE_CONSULTING;
    const price = isQuoted ? 0 : multiplyMoney(fnGetPriceAndAction(unitPrice, row.count).newPrice, factor);

    list[`store-${commodity.storeId}`] ??= {};
    const store = list[`store-${commodity.storeId}`];
    store[`commodity-${commodity.id}`] ??= {commodity, parameter, lines: []};
    const total = writeTotal(multiplyMoney(price, row.count));
    store[`commodity-${commodity.id}`].lines.push({...row, key: lineKey(row), price, total});
  }
  return list;
}

/** The key itself behind those of its store and its commodity. */
function levels(key: string): string[] {
  const ids = key.split('-');
  return ids.map((_, index) => ids.slice(0, index + 1).join('-'));
}

export const isLineKey = (key: string) => levels(key).length === 3;

/** What can be checked: stores, commodities and lines of spot goods. */
export const keysOfRows = (rows: PurchaseRecord[]): string[] => [
  ...new Set(
    rows
      .filter(row => row.commodityUnitPrice.commodity.priceType === PRICE_TYPE_SPOT)
      .flatMap(row => levels(lineKey(row))),
  ),
];

/** The checked lines, and the commodities and stores that are checked because all their lines are. */
export function checkedKeysOf(allKeys: string[], isChecked: (lineKey: string) => boolean): string[] {
  const open = new Set(allKeys.filter(key => isLineKey(key) && !isChecked(key)).flatMap(levels));
  return allKeys.filter(key => !open.has(key));
}

/** Checks or unchecks a line, a commodity or a store. */
export function toggleKey(allKeys: string[], checkedKeys: string[], key: string): string[] {
  const isOn = !checkedKeys.includes(key);
  return checkedKeysOf(allKeys, line => (levels(line).includes(key) ? isOn : checkedKeys.includes(line)));
}

export const checkedLines = (list: PurchaseList, checkedKeys: string[]): PurchaseLine[] =>
  Object.values(list)
    .flatMap(store => Object.values(store))
    .flatMap(({lines}) => lines)
    .filter(({key}) => checkedKeys.includes(key));
