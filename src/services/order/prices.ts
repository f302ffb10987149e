import {PublicApi} from '@/api';
import type {PriceCalculateItem, PriceCalculateResult} from '@/api/types/marketing';
import {addMoney, multiplyMoney} from '@/services/money';
import {CODE_SUCCESS} from '@/services/request';
import {isChannel, type ShopAndSiteRecord} from '@/stores/shopTypes';
import {ACTIVITY_SETMEAL_NUMBER} from './activityKinds';
import {CARRIAGE_TYPE_BUYER} from './constants';
import {
  fnGetPriceAndAction,
  fnGetSkuId,
  isExchange,
  isLedBy,
  isSecondary,
  isSetMeal,
  type OrderLine,
} from './lines';
import {chosenLines, isPaidFor, type ListLine, type ShopMessage, type ShopMessages} from './shops';

type Mall = Pick<ShopAndSiteRecord, 'shopId' | 'shopType'>;

/** A line as the gateway prices it. */
export const fnInitListCalculate = (
  line: OrderLine,
  mall: Pick<Mall, 'shopId'> | null,
  joinGroup: boolean,
): PriceCalculateItem => ({
  shopId: mall?.shopId,
  productId: Number(line.commodityId),
  skuId: fnGetSkuId(line.skuId),
  commodityType: Number(line.priceType),
  parentSkuId: isSecondary(line) ? fnGetSkuId(line.parentSkuId) : '',
  quantity: line.count,
  upperMemberId: line.memberId,
  upperRoleId: line.memberRoleId,
  groupNo: (isSetMeal(line) && line.setMealId) || '',
  joinGroup,
  notJoinList: line.setMealId ? [] : [{activityType: ACTIVITY_SETMEAL_NUMBER}],
  purchaseId: line.id ?? 0,
});

type Priced = Pick<PriceCalculateResult, 'groupHandPrice' | 'handPrice' | 'basePrice' | 'goodsPrice'>;
const priceOf = ({groupHandPrice, handPrice, basePrice, goodsPrice}: Priced) =>
  groupHandPrice || handPrice || basePrice || goodsPrice || 0;

/** The line with another count: its ladder price follows. */
export const withCount = <Line extends OrderLine>(line: Line, count: number): Line => ({
  ...line,
  count,
  ...(line.unitPrice && fnGetPriceAndAction(line.unitPrice, count)),
});

/**
 * The lines with the gateway's prices. A line of the purchase list is known by its id there, others by their SKU. The
 * other goods of a set meal take what the row of its main line says of them. Goods from a quotation keep their price.
 */
export function withPrices<Line extends OrderLine>(lines: Line[], results: PriceCalculateResult[]): Line[] {
  const resultOf = (line: OrderLine) =>
    results.find(({purchaseId, skuId}) =>
      line.id
        ? Number(purchaseId) === line.id
        : !Number(purchaseId) && Number(skuId) === fnGetSkuId(line.skuId),
    );
  return lines.map(line => {
    if (line.isInquiry) return line;
    const result = resultOf(line);
    const leader = isSetMeal(line) && isSecondary(line) && lines.find(other => isLedBy(line, other));
    const member =
      leader && resultOf(leader)?.setMealList?.find(({id}) => Number(id) === fnGetSkuId(line.skuId));
    if (leader && member) {
      return {
        ...withCount(line, Number(member.num) || line.count),
        estimatePrice: priceOf(member),
        parentSkuId: `${fnGetSkuId(leader.skuId)}_${leader.id}`,
      };
    }
    if (!result) return line;
    return {
      ...line,
      estimatePrice: priceOf(result),
      saleTotalAmount: result.saleTotalAmount ?? 0,
      giveList: result.setMealList ? [] : (result.giveList ?? []),
      ...(isSetMeal(line) && {handPrice: result.handPrice}),
    };
  });
}

const isTicked = ({selectCommodity}: ShopMessage, {skuId}: OrderLine) =>
  selectCommodity.includes(String(skuId));

/** Ticked lines, and the exchange goods that belong to one. */
const isPricedWith = (shop: ShopMessage) => (line: ListLine) =>
  line.count > 0 &&
  (isSecondary(line)
    ? isExchange(line) && shop.commodity.some(leader => isLedBy(line, leader) && isTicked(shop, leader))
    : isTicked(shop, line));

const withoutPrices = (shop: ShopMessage): ShopMessage => ({
  ...shop,
  allPay: 0,
  commodity: shop.commodity.map(line => ({...line, estimatePrice: 0})),
});

/** A line that may be bought no more, or not so often. `allowed` is what the gateway said. */
function withLimit(line: ListLine, allowed: number): ListLine {
  const limited = {...withCount(line, allowed), estimatePrice: 0, limitCount: allowed};
  return allowed ? limited : {...limited, stockCount: 0};
}

/** What the vendor's goods in the order bring towards his free delivery. */
const chargedAmount = (shop: ShopMessage) =>
  addMoney(
    ...chosenLines(shop)
      .filter(line => isPaidFor(line) && line.logistics?.carriageType === CARRIAGE_TYPE_BUYER)
      .map(({handPrice, estimatePrice, count}) => multiplyMoney(handPrice || estimatePrice, count)),
  );

export type Estimate = {
  shops: ShopMessages;
  /** Why prices are missing: the gateway's message. The ticks are gone. */
  refusal?: string;
  /** Lines whose count had to shrink; the gateway still has to be told. */
  capped: ListLine[];
};

/**
 * Has the ticked lines priced. Lines that can't be bought so lose their tick and the others are priced again; exchange
 * goods stay with their main line, at the count that is allowed.
 */
export async function fnGetEstimate(
  shops: ShopMessages,
  mall: Mall | null,
  capped: ListLine[] = [],
): Promise<Estimate> {
  const entries = Object.entries(shops).map(([key, shop]) => [key, withoutPrices(shop)] as const);
  const items = entries.flatMap(([, shop]) =>
    shop.commodity.filter(isPricedWith(shop)).map(line => fnInitListCalculate(line, mall, false)),
  );
  if (!items.length) return {shops: Object.fromEntries(entries), capped};

  const reply = await PublicApi.postMarketingMobileActivityGoodsPriceCalculate(items);
  if (reply.code !== CODE_SUCCESS) {
    const unticked = Object.fromEntries(entries.map(([key, shop]) => [key, {...shop, selectCommodity: []}]));
    return {shops: unticked, refusal: reply.message, capped};
  }

  const results = reply.data ?? [];
  const limits = new Map(
    results
      .filter(({enableQuantity}) => enableQuantity !== undefined && enableQuantity !== null)
      .map(({purchaseId, enableQuantity}) => [Number(purchaseId), Number(enableQuantity)]),
  );
  const isOverLimit = ({id, count}: ListLine) => count > (limits.get(id) ?? Number.POSITIVE_INFINITY);
  const over = entries.flatMap(([, {commodity}]) => commodity.filter(isOverLimit));

  const next = entries.map(([key, shop]) => {
    const commodity = over.length
      ? shop.commodity.map(line => (isOverLimit(line) ? withLimit(line, limits.get(line.id)!) : line))
      : withPrices(shop.commodity, results);
    const selectCommodity = shop.selectCommodity.filter(skuId => !over.some(line => line.skuId === skuId));
    const changed = {...shop, commodity, selectCommodity};
    return [key, {...changed, allPay: chargedAmount(changed)}] as const;
  });
  const nextShops = Object.fromEntries(next);
  if (!over.length) return {shops: nextShops, capped};

  const shrunk = next
    .flatMap(([, {commodity}]) => commodity)
    .filter(line => line.count > 0 && over.some(({id}) => id === line.id));
  return fnGetEstimate(nextShops, mall, [...capped, ...shrunk]);
}

/** Saves the count of a line in the gateway's purchase list. */
export const fnChangeCountCom = ({id, count}: Pick<ListLine, 'id' | 'count'>, mall: Mall | null) =>
  (isChannel(mall?.shopType)
    ? PublicApi.postSearchMobileShopPurchaseChannelSaveOrUpdatePurchase
    : PublicApi.postSearchMobileShopPurchaseSaveOrUpdatePurchase)({id, count});
