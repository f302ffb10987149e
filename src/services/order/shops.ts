import type {VendorProducts} from '@/api/types/order';
import type {PurchaseRecord} from '@/api/types/purchase';
import {addMoney, multiplyMoney, roundMoney, subtractMoney} from '@/services/money';
import {CARRIAGE_TYPE_BUYER} from './constants';
import {
  fnGetLimtArr,
  fnGetPriceAndAction,
  fnGetSkuId,
  fnInitGift,
  isExchange,
  isLeading,
  isLedBy,
  isSecondary,
  isSetMeal,
  type LeadingActivity,
  type OrderLine,
  type OrderLinesByShop,
  shopKey,
} from './lines';

/** A line of the purchase list: it has an id of its own there. */
export type ListLine = OrderLine & {id: number};

/** One vendor's part of the purchase list. */
export type ShopMessage = {
  memberId: number;
  memberRoleId: number;
  memberName?: string;
  storeId?: number;
  storeName?: string;
  storeLogo?: string;
  commodity: ListLine[];
  /** The `skuId`s of the ticked lines, in the order of ticking. */
  selectCommodity: string[];
  /** What the priced lines bring towards free delivery, and from which amount it is free. */
  allPay: number;
  orderAmount: number;
};

/** The purchase list by vendor, in the order of each vendor's first line. */
export type ShopMessages = Record<string, ShopMessage>;

const FREE_DELIVERY_FROM = 1000;

/** A row of the gateway's list as an order line. `leaderId`: the row that leads its set. */
export function lineOf(row: PurchaseRecord, leaderId?: number): ListLine {
  const {commodityUnitPrice, goodsCartResponse, count} = row;
  const stockCount = typeof row.stockCount === 'string' ? Number(row.stockCount) : row.stockCount;
  const {id: skuId, unitPrice, attributeAndValueList, commodity} = commodityUnitPrice;
  const topActivityDetail: LeadingActivity = goodsCartResponse?.topActivityDetail ?? {};
  const activityDetails = goodsCartResponse?.activityDetails ?? [];
  const limits = [stockCount, ...[topActivityDetail, ...activityDetails].map(({restrictNum}) => restrictNum)];
  const line: ListLine = {
    id: row.id,
    skuId: `${skuId}_${row.id}`,
    commodityId: commodity.id,
    channelCommodityId: row.channelCommodityId,
    name: commodity.name,
    brand: commodity.brand,
    commodityLogo: commodity.mainPic,
    commoditySku: (attributeAndValueList ?? []).map(({id, customerAttribute, customerAttributeValue}) => ({
      id,
      name: customerAttribute?.name,
      value: customerAttributeValue?.value,
    })),
    unitName: commodity.unitName,
    customerCategory: commodity.customerCategory,
    priceType: commodity.priceType,
    isMemberPrice: commodity.isMemberPrice,
    parameter: row.parameter,
    taxRate: commodity.taxRate,
    isCrossBorder: commodity.isCrossBorder,
    commodityAreaList: commodity.commodityAreaList,
    isAllArea: commodity.isAllArea,
    logistics: commodity.logistics,
    memberId: commodity.memberId,
    memberRoleId: commodity.memberRoleId,
    memberName: commodity.memberName,
    storeId: commodity.storeId,
    storeName: commodity.storeName,
    storeLogo: commodity.storeLogo as string | undefined,
    upperCommodityId: commodity.upperCommodityId,
    upperMemberId: commodity.upperMemberId,
    upperMemberName: commodity.upperMemberName,
    upperMemberRoleId: commodity.upperMemberRoleId,
    upperMemberRoleName: commodity.upperMemberRoleName,
    isPublish: row.isPublish,
    stockCount,
    minOrder: commodity.minOrder,
    // Stock that is unknown or oversold is no limit: no count may follow it below 0.
    limitCount: stockCount === 0 ? 0 : Math.min(...limits.map(Number).filter(limit => limit > 0)),
    count,
    unitPrice: unitPrice ?? {},
    ...fnGetPriceAndAction(unitPrice, count),
    estimatePrice: 0,
    saleTotalAmount: 0,
    topActivityDetail,
    activityDetails,
    isMain: row.isMain,
    setMealId: row.setMealId,
    purchaseCommodityType: row.purchaseCommodityType,
    parentSkuId: row.setMealId ? `${row.setMealId}_${leaderId ?? ''}` : '',
  };
  return {...line, giftList: fnInitGift(line)};
}

/** The gateway's purchase list by vendor. Nothing is ticked yet. A row whose goods are unknown can't be bought. */
export function fnGetShopMessage(records: PurchaseRecord[]): ShopMessages {
  const rows = records.filter(({commodityUnitPrice}) => commodityUnitPrice?.commodity);
  const leaders = new Map(rows.filter(isLeading).map(({setMealId, id}) => [setMealId, id]));
  const shops: ShopMessages = {};
  for (const row of rows) {
    const line = lineOf(row, leaders.get(row.setMealId));
    const {memberId, memberRoleId, memberName, storeId, storeName, storeLogo} = line;
    const key = shopKey(memberId);
    shops[key] ??= {
      ...{memberId, memberRoleId, memberName, storeId, storeName, storeLogo},
      commodity: [],
      selectCommodity: [],
      allPay: 0,
      orderAmount: row.orderAmount || FREE_DELIVERY_FROM,
    };
    shops[key].commodity.push(line);
  }
  return shops;
}

/** What the buyer can tick: goods on the shelf and in stock that no other line leads. */
export const isSelectable = (line: OrderLine) =>
  Boolean(line.isPublish) && line.stockCount !== 0 && !isSecondary(line);

export const selectableIds = ({commodity}: ShopMessage): string[] =>
  commodity.filter(isSelectable).map(({skuId}) => String(skuId));

export type LineGroup = {key: string; kind: 'lines' | 'setMeal' | 'exchange'; lines: ListLine[]};

/** A vendor's lines as they stand together: each set meal and exchange purchase by itself, all others in one group. */
export function groupsOf({commodity}: ShopMessage): LineGroup[] {
  const groups = new Map<string, LineGroup>();
  for (const line of commodity) {
    const kind = isSetMeal(line) ? 'setMeal' : isExchange(line) ? 'exchange' : 'lines';
    const key = kind === 'lines' ? kind : `type_${line.purchaseCommodityType}_${line.setMealId}`;
    const group = groups.get(key) ?? {key, kind, lines: []};
    group.lines.push(line);
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** The ticked lines with the lines that they lead. Of exchange goods only those that their own main line allows. */
export function chosenLines({commodity, selectCommodity}: ShopMessage): ListLine[] {
  const ticked = new Set(selectCommodity);
  const leaders = commodity.filter(line => ticked.has(String(line.skuId)));
  return commodity.filter(line => {
    if (ticked.has(String(line.skuId))) return true;
    const leader = leaders.find(other => isLedBy(line, other));
    if (!leader) return false;
    return !isExchange(line) || (line.count > 0 && fnGetLimtArr(leader).includes(fnGetSkuId(line.skuId)));
  });
}

/** The lines that go to checkout; every vendor of the list has its entry. */
export const pickOrderLines = (shops: ShopMessages): OrderLinesByShop =>
  Object.fromEntries(Object.entries(shops).map(([key, shop]) => [key, chosenLines(shop)]));

/** The vendors of an order with their goods, as the gateway checks them. */
export const fnGetCheckPar = (lines: OrderLinesByShop): VendorProducts[] =>
  Object.values(lines).flatMap(([first, ...others]) => {
    if (!first || !Number(first.memberId)) return [];
    return {
      vendorMemberId: Number(first.memberId),
      vendorRoleId: Number(first.memberRoleId),
      products: [first, ...others].map(line => ({
        productId: Number(line.commodityId),
        skuId: fnGetSkuId(line.skuId),
        freightType: line.logistics?.carriageType,
        crossBorder: line.isCrossBorder ?? false,
      })),
    };
  });

/** What one piece costs the buyer: after activities where that is known, for quotations what was quoted. */
export const unitPriceOf = ({isInquiry, estimatePrice, newPrice = 0}: OrderLine) =>
  isInquiry ? newPrice : estimatePrice || newPrice;

/** The price of a set meal's main line covers its other goods. */
export const isPaidFor = (line: OrderLine) => !isSecondary(line) || isExchange(line);

export type ListTotals = {
  /** Ticked lines, and their pieces. */
  allType: number;
  allNumber: number;
  /** After activities, and at ladder prices. */
  allPrice: number;
  originalPrice: number;
};

/** What the ticked lines come to. */
export function fnGetAllType(shops: ShopMessages): ListTotals {
  const chosen = Object.values(shops).flatMap(chosenLines);
  const paid = chosen.filter(isPaidFor);
  // Once a set meal has its price, that covers all its goods: compared with it are the ladder prices of them all.
  const isPriced = (line: ListLine) => chosen.some(leader => isLedBy(line, leader) && leader.estimatePrice);
  const listed = chosen.filter(line => isPaidFor(line) || isPriced(line));
  return {
    allType: chosen.filter(line => !isSecondary(line)).length,
    allNumber: addMoney(...chosen.map(({count}) => count)),
    allPrice: roundMoney(addMoney(...paid.map(line => multiplyMoney(unitPriceOf(line), line.count)))),
    originalPrice: roundMoney(addMoney(...listed.map(({newPrice, count}) => multiplyMoney(newPrice, count)))),
  };
}

/** How far a vendor's free delivery is away; null where the buyer pays no carriage anyway. */
export function freeDeliveryGap({commodity, orderAmount, allPay}: ShopMessage): number | null {
  const isCharged = commodity.some(({logistics}) => logistics?.carriageType === CARRIAGE_TYPE_BUYER);
  return isCharged && orderAmount ? Math.max(0, roundMoney(subtractMoney(orderAmount, allPay))) : null;
}
