import type {PurchaseBatchLine, PurchaseCommodityType} from '../../src/api/types/purchase';
import {freeDeliveryFrom} from '../data/orderTerms';
import {activityTag, promotionsOf} from '../data/promotions';
import {
  attributeList,
  commodityRecord,
  hasMemberPrice,
  isOnShelf,
  MEMBER_FACTOR,
  type Sku,
  skuById,
} from '../data/skus';
import {kept, type MemberCall, Refusal} from '../route';

const ORDINARY = 1;
const SET_MEAL = 2;
const EXCHANGE = 4;

/** A line of a member's purchase list. */
export type HeldLine = {
  id: number;
  skuId: number;
  count: number;
  purchaseCommodityType: PurchaseCommodityType;
  /** Ties the lines of a set meal or an exchange purchase together. */
  setMealId?: number;
  isMain?: boolean;
  /** The channel that the goods are bought through. */
  channelMemberId?: number;
};

type Sample = [goodsId: number, count: number, more?: Partial<HeldLine>];

/** One of everything: each kind of activity, several vendors, sold out, off the shelf. */
const SAMPLES: Sample[] = [
  [1001, 2],
  [1017, 1],
  [1075, 4],
  [1068, 2],
  [1132, 3],
  [1138, 1],
  [1131, 2, {purchaseCommodityType: EXCHANGE, setMealId: 113101, isMain: true}],
  [1132, 1, {purchaseCommodityType: EXCHANGE, setMealId: 113101, isMain: false}],
  [1134, 1, {purchaseCommodityType: SET_MEAL, setMealId: 11341, isMain: true}],
  [1135, 1, {purchaseCommodityType: SET_MEAL, setMealId: 11341, isMain: false}],
  [1144, 1, {purchaseCommodityType: SET_MEAL, setMealId: 11341, isMain: false}],
  [1187, 2, {purchaseCommodityType: 3}],
  [1178, 1],
  [1180, 2],
  [1004, 1],
  [1045, 1],
];

/** Of the member who buys through channels. */
const CHANNEL_SAMPLES: Sample[] = [
  [1001, 5, {channelMemberId: 3151}],
  [1091, 10, {channelMemberId: 3151}],
  [1112, 20, {channelMemberId: 3152}],
];

const sampleLines = (samples: Sample[], firstId: number): HeldLine[] =>
  samples.map(([goodsId, count, more], index) => ({
    id: firstId + index,
    skuId: goodsId * 100 + 1,
    count,
    purchaseCommodityType: ORDINARY,
    ...more,
  }));

const state = kept(() => ({
  nextId: 6201,
  lists: new Map([
    [3001, sampleLines(SAMPLES, 6001)],
    [3003, [...sampleLines(SAMPLES, 6001), ...sampleLines(CHANNEL_SAMPLES, 6101)]],
  ]),
}));

/** All lines of the member who calls. */
export function heldLines(call: MemberCall): HeldLine[] {
  const {lists} = state(call);
  const {memberId} = call.member;
  if (!lists.has(memberId)) lists.set(memberId, []);
  return lists.get(memberId)!;
}

/** Takes lines away, when the member deletes or has ordered them. The goods of a set go with their main line. */
export function removeLines(ids: number[], call: MemberCall) {
  const lines = heldLines(call);
  const sets = lines.filter(({id, isMain}) => isMain && ids.includes(id)).map(({setMealId}) => setMealId);
  const rest = lines.filter(
    line => !ids.includes(line.id) && !(line.setMealId && sets.includes(line.setMealId)),
  );
  state(call).lists.set(call.member.memberId, rest);
}

function wantedSku(skuId: number, count: number): Sku {
  const sku = skuById(skuId);
  if (!sku) throw new Refusal('商品不存在');
  if (!isOnShelf(sku.goods)) throw new Refusal(`${sku.goods.name} 已下架`);
  if (!sku.stockCount) throw new Refusal(`${sku.goods.name} 已售罄`);
  if (!(count > 0)) throw new Refusal('购买数量应大于0');
  if (count > sku.stockCount) throw new Refusal(`库存不足，仅剩${sku.stockCount}${sku.goods.unitName}`);
  return sku;
}

export function changeCount(id: number, count: number, call: MemberCall) {
  const line = heldLines(call).find(line => line.id === id);
  if (!line) throw new Refusal('商品已不在进货单中');
  wantedSku(line.skuId, count);
  const isSet = line.isMain && line.purchaseCommodityType === SET_MEAL;
  // The goods of a set meal follow it.
  const changed = isSet ? heldLines(call).filter(({setMealId}) => setMealId === line.setMealId) : [line];
  const factor = count / line.count;
  for (const each of changed) each.count *= factor;
}

/** The same goods, bought in the same way, go together. */
export function addLine(added: Omit<HeldLine, 'id'>, call: MemberCall) {
  const lines = heldLines(call);
  const {skuId, purchaseCommodityType, setMealId, isMain, channelMemberId} = added;
  const same = lines.find(
    line =>
      line.skuId === skuId &&
      line.purchaseCommodityType === purchaseCommodityType &&
      line.setMealId === setMealId &&
      line.isMain === isMain &&
      line.channelMemberId === channelMemberId,
  );
  wantedSku(skuId, added.count + (same?.count ?? 0));
  if (same) same.count += added.count;
  else lines.unshift({...added, id: state(call).nextId++});
}

/** Chosen anew, exchange goods take the place of the former ones; the main goods stay the line that they are. */
function exchange([main, ...others]: PurchaseBatchLine[], call: MemberCall) {
  const skuId = Number(main.commodityUnitPriceId);
  const isOther = ({setMealId, isMain}: HeldLine) => setMealId === skuId && isMain === false;
  const lines = heldLines(call).filter(line => !isOther(line));
  const set = {setMealId: skuId, purchaseCommodityType: EXCHANGE} as const;
  const isLeader = (line: HeldLine) =>
    line.skuId === skuId &&
    !line.channelMemberId &&
    [ORDINARY, EXCHANGE].includes(line.purchaseCommodityType);
  const held = lines.find(isLeader) ?? {id: state(call).nextId++, skuId, count: main.count};
  const taken = others.map(({commodityUnitPriceId, count}) => ({
    ...set,
    id: state(call).nextId++,
    skuId: Number(commodityUnitPriceId),
    count,
    isMain: false,
  }));
  const rest = lines.filter(line => line !== held);
  state(call).lists.set(call.member.memberId, [{...held, ...set, isMain: true}, ...taken, ...rest]);
}

/** Adds all of them, or none. Set meals of different goods may come with the same number; here each has its own. */
export function addBatch(batch: PurchaseBatchLine[], call: MemberCall) {
  for (const {commodityUnitPriceId, count} of batch) wantedSku(Number(commodityUnitPriceId), count);
  const leader = batch.find(({isMain}) => isMain);
  if (leader?.purchaseCommodityType === EXCHANGE) return exchange(batch, call);
  const mainGoods = Math.floor(Number(leader?.commodityUnitPriceId) / 100);
  for (const line of [...batch].reverse()) {
    const {commodityUnitPriceId, count, purchaseCommodityType = ORDINARY, setMealId, isMain} = line;
    const isSetMeal = purchaseCommodityType === SET_MEAL;
    addLine(
      {
        skuId: Number(commodityUnitPriceId),
        count,
        purchaseCommodityType,
        ...(setMealId && {
          setMealId: isSetMeal ? mainGoods * 10 + Number(setMealId) : Number(setMealId),
          isMain,
        }),
      },
      call,
    );
  }
}

/** What the line is sold under. A set meal excludes other activities, and is one only for its own lines. */
function activitiesOf({purchaseCommodityType, isMain}: HeldLine, goodsId: number) {
  if (isMain === false) return [];
  const isSetMeal = purchaseCommodityType === SET_MEAL;
  const isExchange = purchaseCommodityType === EXCHANGE;
  const all = promotionsOf(goodsId).filter(({name}) => (name === 'setMeal') === isSetMeal);
  const changingPrice = all.find(({rate, ladders, combination}) => rate || ladders || combination);
  const swap = all.find(({name}) => name === 'buySwap' || name === 'fullSwap');
  const others = all.filter(({name}) => isSetMeal || name === 'giveProduct' || name === 'giveCoupon');
  return [isExchange && swap, changingPrice, ...others, !isExchange && swap].flatMap(promotion =>
    promotion ? activityTag(goodsId, promotion) : [],
  );
}

/** A line as the gateway lists it. */
export function purchaseRecord(line: HeldLine) {
  const sku = skuById(line.skuId)!;
  const {goods} = sku;
  const [topActivityDetail, ...activityDetails] = activitiesOf(line, goods.id);
  return {
    id: line.id,
    count: line.count,
    stockCount: sku.stockCount,
    isPublish: isOnShelf(goods),
    parameter: hasMemberPrice(goods) ? MEMBER_FACTOR : 1,
    isMain: line.isMain,
    setMealId: line.setMealId,
    purchaseCommodityType: line.purchaseCommodityType,
    orderAmount: freeDeliveryFrom(goods.storeId),
    channelCommodityId: line.channelMemberId && goods.id,
    goodsCartResponse: topActivityDetail && {topActivityDetail, activityDetails},
    commodityUnitPrice: {
      id: sku.id,
      unitPrice: sku.unitPrice,
      attributeAndValueList: attributeList(sku),
      commodity: commodityRecord(goods),
    },
  };
}
