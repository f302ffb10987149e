import {compareStructural, computed, makeAutoObservable, observableRef, when} from 'mobx';
import type {PurchaseRecord} from '@/api/types/purchase';
import {Toast} from '@/components/kit';
import {fnGetSkuId, fnInitGift, shopKey} from '@/services/order/lines';
import {fnChangeCountCom, fnGetEstimate, withCount} from '@/services/order/prices';
import {
  fnGetAllType,
  fnGetShopMessage,
  type ListLine,
  type ShopMessage,
  type ShopMessages,
  selectableIds,
} from '@/services/order/shops';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import type {UserStore} from '@/stores/userStore';
import {CountSaver} from './CountSaver';
import {listCalls} from './listCalls';

/** Goods that are ticked after every load: SKUs of one store. */
export type Preselection = {storeId: number; skuIds: number[]};

/** The purchase list on screen: its lines by vendor, which are ticked, and what those cost. */
export class PurchaseListModel {
  shops: ShopMessages = {};
  phase: 'loading' | 'failed' | 'ready' = 'loading';
  isLoading = false;
  /** The gateway has not told the newest list: this one may still have goods that were ordered. */
  isOutdated = false;
  loadedAt = 0;
  /** The buyer tidies up the list in place of buying. */
  isEditing = false;
  /** What the ticked lines cost: known, being worked out, or not to be had. */
  prices: 'known' | 'asked' | 'missing' = 'known';

  /** Which load and which calculation is the newest: replies to older ones are dropped. */
  private readonly newest = {load: 0, calculation: 0};
  /** A count that the buyer is typing. */
  private typed?: {line: ListLine; count: number};
  private readonly counts = new CountSaver(
    line => fnChangeCountCom(line, this.user.shopAndSite),
    (line, why) => {
      if (why) Toast.show(why);
      this.recount(line.id, line.count);
    },
  );

  constructor(
    private readonly user: Pick<UserStore, 'shopAndSite' | 'currentMemberSuperChannel'>,
    private readonly preselection?: Preselection,
  ) {
    const plain = {user: false, preselection: false, newest: false, counts: false, typed: false} as const;
    makeAutoObservable<this, 'user' | 'preselection' | 'newest' | 'counts' | 'typed'>(
      this,
      {...plain, watch: false, shops: observableRef},
      {autoBind: true},
    );
  }

  get calls() {
    const {shopAndSite, currentMemberSuperChannel} = this.user;
    return shopAndSite && listCalls(shopAndSite, currentMemberSuperChannel);
  }

  get totals() {
    return fnGetAllType(this.shops);
  }

  get isAllTicked() {
    const shops = Object.values(this.shops).filter(shop => selectableIds(shop).length);
    return shops.length > 0 && shops.every(isShopTicked);
  }

  get tickedLines(): ListLine[] {
    return Object.values(this.shops).flatMap(({commodity, selectCommodity}) =>
      commodity.filter(({skuId}) => selectCommodity.includes(String(skuId))),
    );
  }

  get isEmpty() {
    return !Object.keys(this.shops).length;
  }

  /** Something of the list that redraws whoever shows it only when it has become another. */
  watch<Value>(read: (model: this) => Value) {
    return computed(() => read(this), {equals: compareStructural});
  }

  /**
   * Asks for the list. Its ticks go at once: they may be of goods that have just been ordered. What the buyer ticks or
   * counts until it is there stays.
   */
  load() {
    this.tickOnly(mapValues(this.shops, () => []));
    return this.renew();
  }

  private async renew() {
    const number = ++this.newest.load;
    this.isLoading = true;
    this.counts.startReading();
    const call = this.calls?.load();
    const reply = await call?.catch(() => null);
    if (number !== this.newest.load) return;
    const hasFailed = call !== undefined && reply?.code !== CODE_SUCCESS;
    this.take(hasFailed ? null : (reply?.data ?? []));
  }

  /** What the gateway has; null when it does not tell: then the list stays as it is. */
  private take(rows: PurchaseRecord[] | null) {
    this.isLoading = false;
    this.isOutdated = !rows;
    if (!rows) {
      if (this.phase === 'loading') this.phase = 'failed';
      return;
    }
    this.phase = 'ready';
    this.loadedAt = Date.now();
    const newer = this.counts.read(rows);
    const shops = mapValues(fnGetShopMessage(rows), (shop, key) => {
      const ticked = new Set([...(this.shops[key]?.selectCommodity ?? []), ...this.preselected(shop)]);
      const commodity = shop.commodity.map(line =>
        newer.has(line.id) ? withCount(line, newer.get(line.id)!) : line,
      );
      const selectCommodity = selectableIds(shop).filter(skuId => ticked.has(skuId));
      return {...shop, commodity, selectCommodity};
    });
    this.show(shops);
  }

  private preselected({storeId, commodity}: ShopMessage): string[] {
    const {storeId: wanted, skuIds = []} = this.preselection ?? {};
    if (storeId !== wanted) return [];
    return commodity.map(({skuId}) => String(skuId)).filter(skuId => skuIds.includes(fnGetSkuId(skuId)));
  }

  /** Takes a changed list and has its ticked lines priced. Until then they show their former prices. */
  private async show(shops: ShopMessages) {
    this.shops = shops;
    const number = ++this.newest.calculation;
    this.prices = 'asked';
    const estimate = await fnGetEstimate(shops, this.user.shopAndSite).catch(() => null);
    if (number !== this.newest.calculation) return;
    this.takePrices(estimate);
  }

  private takePrices(estimate: Awaited<ReturnType<typeof fnGetEstimate>> | null) {
    this.prices = estimate ? 'known' : 'missing';
    if (!estimate) return;
    const {shops, refusal, capped} = estimate;
    this.shops = shops;
    if (refusal) Toast.show(refusal);
    for (const line of capped) {
      Toast.show(formatMessage({id: 'purchaseOrder.atMost', count: line.count}));
      this.counts.save(line);
    }
  }

  /**
   * Waits for the newest list and its prices, and asks again for what could not be had. Tells whether both are known now.
   */
  async havePrices(): Promise<boolean> {
    if (this.isOutdated && !this.isLoading) await this.renew();
    if (this.prices === 'missing') this.show(this.shops);
    await when(() => !this.isLoading && this.prices !== 'asked');
    return !this.isOutdated && this.prices === 'known';
  }

  tick(key: string, id: number) {
    const shop = this.shops[key];
    const skuId = String(shop.commodity.find(line => line.id === id)?.skuId);
    if (!selectableIds(shop).includes(skuId)) return;
    const others = shop.selectCommodity.filter(ticked => ticked !== skuId);
    this.tickOnly({[key]: others.length < shop.selectCommodity.length ? others : [...others, skuId]});
  }

  tickShop(key: string) {
    const shop = this.shops[key];
    this.tickOnly({[key]: isShopTicked(shop) ? [] : selectableIds(shop)});
  }

  tickAll() {
    const isUnticking = this.isAllTicked;
    this.tickOnly(mapValues(this.shops, shop => (isUnticking ? [] : selectableIds(shop))));
  }

  private tickOnly(ticked: Record<string, string[]>) {
    this.show(
      mapValues(this.shops, (shop, key) => (ticked[key] ? {...shop, selectCommodity: ticked[key]} : shop)),
    );
  }

  /** Nothing is asked or saved while the buyer types: a count stands once he leaves its field. */
  typeCount(line: ListLine, count: number) {
    this.typed = {line, count};
  }

  /** On a phone a press outside the list leaves the field as it is: what stands there counts all the same. */
  endTyping() {
    if (this.typed) this.changeCount(this.typed.line, this.typed.count);
  }

  /** The buyer wants more or fewer of a line. */
  changeCount(line: ListLine, count: number) {
    this.typed = undefined;
    this.recount(line.id, count);
    this.counts.save({id: line.id, count});
  }

  private recount(id: number, count: number) {
    const changed = (line: ListLine) => {
      const next = withCount(line, count);
      return {...next, giftList: fnInitGift(next)};
    };
    this.show(
      mapValues(this.shops, shop =>
        shop.commodity.some(line => line.id === id)
          ? {...shop, commodity: shop.commodity.map(line => (line.id === id ? changed(line) : line))}
          : shop,
      ),
    );
  }

  /** A line that stood for itself was deleted. The others of its vendor keep their ticks. */
  drop({id, skuId, memberId}: ListLine) {
    const key = shopKey(memberId);
    const {[key]: shop, ...others} = this.shops;
    if (!shop) return;
    const commodity = shop.commodity.filter(line => line.id !== id);
    const selectCommodity = shop.selectCommodity.filter(ticked => ticked !== skuId);
    this.show(commodity.length ? {...this.shops, [key]: {...shop, commodity, selectCommodity}} : others);
    // An answer that is on its way still has the line.
    if (!commodity.length || this.isLoading) this.load();
  }

  edit(isEditing: boolean) {
    this.isEditing = isEditing;
  }
}

/** A vendor whose goods are all sold out has nothing to tick, and no tick. */
export const isShopTicked = (shop: ShopMessage) =>
  shop.selectCommodity.length > 0 && shop.selectCommodity.length === selectableIds(shop).length;

const mapValues = <Value, Next>(record: Record<string, Value>, change: (value: Value, key: string) => Next) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
