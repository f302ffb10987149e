import type {PriceCalculateItem, PriceCalculateResult} from '../../src/api/types/marketing';
import type {BuyerOrderProduct} from '../../src/api/types/order';
import {tidy} from '../data/activities';
import type {Goods} from '../data/goods';
import type {HeldOrder} from '../data/orderStages';
import {exchangeLadders, giftLadders, type Promotion, promotionsOf, setMealOf} from '../data/promotions';
import {hasMemberPrice, isOnShelf, MEMBER_FACTOR, type Sku, skuById, skusOf} from '../data/skus';
import {Refusal} from '../route';

const GROUP_RATE = 0.65;

/** What one piece costs before activities. */
export function ladderPrice({unitPrice}: Sku, quantity: number): number {
  const steps = Object.entries(unitPrice).filter(([range]) => Number.parseInt(range, 10) <= quantity);
  return (steps.at(-1) ?? Object.entries(unitPrice)[0])[1];
}

const toCents = (amount: number) => Math.round(amount * 100) / 100;

type Priced = PriceCalculateItem & {sku: Sku; goodsPrice: number; basePrice: number; promotions: Promotion[]};

function withPrice(item: PriceCalculateItem): Priced {
  const sku = skuById(Number(item.skuId));
  if (!sku || sku.goods.id !== Number(item.productId)) throw new Refusal(`商品 ${item.skuId} 不存在`);
  const goodsPrice = ladderPrice(sku, item.quantity);
  const basePrice = hasMemberPrice(sku.goods) ? toCents(goodsPrice * MEMBER_FACTOR) : goodsPrice;
  const excluded = (item.notJoinList ?? []).map(({activityType}) => activityType);
  const promotions = promotionsOf(sku.goods.id).filter(({activityType}) => !excluded.includes(activityType));
  return {...item, sku, goodsPrice, basePrice, promotions};
}

/**
 * The activities that change the price: the first that lowers each piece, else those that ask for several. Goods of a
 * set meal, and those that are exchanged, have a price of their own.
 */
function pricing({promotions, groupNo, parentSkuId}: Priced) {
  if (groupNo || parentSkuId) return [];
  const lowered = promotions.find(({rate}) => rate);
  return lowered ? [lowered] : promotions.filter(({ladders, combination}) => ladders || combination);
}

/** What is left of the price under an activity that counts all its goods together. */
function shareLeft(promotion: Promotion, lines: Priced[]): number {
  const {rate, ladders = [], combination, concreteType} = promotion;
  if (rate) return rate;
  const together = lines.filter(line =>
    pricing(line).some(({activityId}) => activityId === promotion.activityId),
  );
  const pieces = together.reduce((sum, {quantity}) => sum + quantity, 0);
  const amount = together.reduce((sum, {quantity, basePrice}) => sum + quantity * basePrice, 0);
  if (combination) {
    const sets = Math.floor(pieces / combination.num);
    const inSets = (sets * combination.num) / pieces;
    return Math.min(1, 1 - inSets + (sets * combination.price) / amount);
  }
  const isMoney = concreteType === 3 || concreteType === 4;
  const reached = ladders.filter(ladder => Number(Object.keys(ladder)[0]) <= (isMoney ? amount : pieces));
  const value = reached.length ? Object.values(reached.at(-1)!)[0] : 0;
  if (!value) return 1;
  const isReduction = concreteType === 1 || concreteType === 3;
  return isReduction ? Math.max(0, 1 - value / amount) : value / 100;
}

/** Goods next to the main goods of an exchange purchase, once those reach its threshold. */
function exchangePrice(line: Priced, lines: Priced[]): number | undefined {
  const main = lines.find(other => !other.parentSkuId && other.skuId === Number(line.parentSkuId));
  const exchanges = main?.promotions.filter(({name}) => name === 'fullSwap' || name === 'buySwap') ?? [];
  const reached = exchanges.flatMap(({name}) => {
    const measure = name === 'buySwap' ? main!.quantity : main!.quantity * handPriceOf(main!, lines);
    return exchangeLadders(main!.sku.goods.id, name).filter(({limitValue}) => limitValue <= measure);
  });
  return reached.flatMap(({list}) => list).find(({skuId}) => skuId === line.skuId)?.swapPrice;
}

function handPriceOf(line: Priced, lines: Priced[]): number {
  if (line.parentSkuId) return exchangePrice(line, lines) ?? line.basePrice;
  // Of several the best one counts.
  const shares = pricing(line).map(promotion => shareLeft(promotion, lines));
  return toCents(line.basePrice * Math.min(1, ...shares));
}

/** Most pieces that may be bought, if these are too many. */
function allowedOf({sku, quantity, promotions}: Priced): number | undefined {
  if (!isOnShelf(sku.goods)) return 0;
  const limits = promotions.flatMap(({restrictNum}) => restrictNum ?? []);
  const allowed = Math.min(sku.stockCount, ...limits);
  return quantity > allowed ? allowed : undefined;
}

/** A set meal has one price, on its main line; the row names what each of the other goods has of it. */
function setMealPrice({sku, groupNo, quantity, goodsPrice: ownPrice}: Priced) {
  const group = setMealOf(sku.goods.id, Number(groupNo) % 10);
  if (!group) throw new Refusal('套餐已结束');
  const others = group.goodsSubsidiaryGroupDetailsList.map(({productId, num: numInOne}) => {
    const id = productId * 100 + 1;
    const num = numInOne * quantity;
    return {id, num, goodsPrice: ladderPrice(skuById(id)!, num)};
  });
  const full = others.reduce((sum, {goodsPrice, num}) => sum + goodsPrice * num, ownPrice * quantity);
  const price = group.groupPrice * quantity;
  return {
    handPrice: group.groupPrice,
    saleTotalAmount: toCents(full - price),
    setMealList: others.map(other => ({...other, handPrice: toCents((other.goodsPrice * price) / full)})),
  };
}

function resultOf(line: Priced, lines: Priced[]): PriceCalculateResult {
  const {purchaseId, skuId, quantity, goodsPrice, basePrice, sku} = line;
  const row = {purchaseId, skuId, goodsPrice, basePrice, saleTotalAmount: 0};
  const enableQuantity = allowedOf(line);
  if (enableQuantity !== undefined) return {...row, enableQuantity};
  if (line.joinGroup) {
    const groupHandPrice = tidy(goodsPrice * GROUP_RATE);
    return {...row, groupHandPrice, saleTotalAmount: toCents((goodsPrice - groupHandPrice) * quantity)};
  }
  if (line.groupNo && !line.parentSkuId) return {...row, ...setMealPrice(line)};
  const handPrice = handPriceOf(line, lines);
  const gifts = line.promotions.some(({name}) => name === 'giveProduct') ? giftLadders(sku.goods.id) : [];
  const earned = gifts.filter(({limitValue}) => limitValue <= quantity).at(-1)?.list ?? [];
  return {
    ...row,
    handPrice,
    saleTotalAmount: toCents((goodsPrice - handPrice) * quantity),
    giveList: earned.map(({productName, num}) => ({name: productName, num})),
  };
}

/** Prices the lines of an order together, as the marketing service does. Creating an order checks it with this. */
export function priceLines(items: PriceCalculateItem[]): PriceCalculateResult[] {
  const lines = items.map(withPrice);
  return lines.map(line => resultOf(line, lines));
}

/** What the marketing service says of one piece that is bought alone. */
export function priceOfOne({id: skuId, goods}: Sku, joinGroup = false): PriceCalculateResult {
  const {id: productId, memberId: upperMemberId, memberRoleId: upperRoleId} = goods;
  const [price] = priceLines([
    {
      ...{productId, skuId, quantity: 1, commodityType: 1, parentSkuId: '', groupNo: ''},
      ...{upperMemberId, upperRoleId, joinGroup, notJoinList: [], purchaseId: 0},
    },
  ]);
  return price;
}

const SPOT = 1;
const prices = new WeakMap<Goods, number>();

/** The price that lists show, sort by and search for: what one piece costs in an order, or points. */
export function listPrice(entry: Goods): number {
  if (entry.priceType !== SPOT) return entry.price;
  if (!prices.has(entry)) {
    const {handPrice, basePrice = entry.price} = priceOfOne(skusOf(entry)[0]);
    prices.set(entry, handPrice ?? basePrice);
  }
  return prices.get(entry)!;
}

type PaidOrder = Pick<
  HeldOrder,
  'products' | 'productAmount' | 'promotionAmount' | 'couponAmount' | 'deductionAmount'
>;

/** What was paid for one piece, after promotions, coupons and points. Cut to cents: no more comes back than was paid. */
export function paidPrice(order: PaidOrder, {refPrice}: BuyerOrderProduct): number {
  const all = order.products.reduce((sum, product) => sum + Number(product.refPrice) * product.quantity, 0);
  const {promotionAmount, couponAmount, deductionAmount} = order;
  const off = Number(promotionAmount) + Number(couponAmount) + Number(deductionAmount);
  const paid = Math.max(0, Number(order.productAmount) - off);
  return all ? Math.floor((Number(refPrice) * paid * 100) / all + 0.001) / 100 : 0;
}

/** An amount in cents, cut by these percentages. The last part takes the rest, so that all add up to it. */
export function partsOf(amount: number, percentages: number[]): number[] {
  const parts = percentages.slice(1).map((_, index) => Math.round((amount * percentages[index]) / 100));
  return [...parts, amount - parts.reduce((sum, part) => sum + part, 0)];
}
