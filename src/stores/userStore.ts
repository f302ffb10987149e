import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {Mall, SelfMall, UpperChannel} from '@/api/types/mall';
import type {LoginResult} from '@/api/types/member';
import {ENVIRONMENT} from '@/services/constants';
import {CODE_SUCCESS} from '@/services/request';
import {
  ALL_MALL_LIST,
  CURRENT_CHANNEL_INFO,
  CURRENT_CITY,
  CURRENT_SELF_INFO,
  DELIVERY_TO,
  getAsyncStorage,
  removeAsyncStorage,
  SECURITY_GET,
  SHARE_CODE_NUM,
  SHOP_AND_SITE,
  setAsyncStorage,
  TOKEN,
  USER_INFO,
} from '@/services/storage';
import {forgetEntries} from '@/services/unsent';
import type {RootStore} from './rootStore';
import {
  completeMall,
  isMall,
  isSelfOperated,
  type ShopAndSiteInput,
  type ShopAndSiteRecord,
} from './shopTypes';

/** A member's upper channel, with what the joining pages know of it. */
export type CurrentChannel = UpperChannel & {id?: number; inviteCode?: string; shopId?: number};

/** The first page after the splash. */
export type FirstPage = {url: 'BottomNavigation' | 'ShopAndSite' | 'Guaid'; params: object};

const accountKeyOf = ({userId, memberRoleId}: LoginResult) => `${userId} ${memberRoleId}`;

/** The logged-in user and the mall that the app stands in. */
export class UserStore {
  /** Null while nobody is logged in. */
  userInfo: LoginResult | null = null;
  /** Null while no mall is chosen. */
  shopAndSite: ShopAndSiteRecord | null = null;
  allMallList: Mall[] | null = [];
  selfMallList: SelfMall[] = [];
  memberSuperiorChannelList: UpperChannel[] = [];
  /** The chosen merchant of a self-operated mall; calls are made for its shop. */
  currentSelfMallInfo: SelfMall | null | undefined = undefined;
  currentMemberSuperChannel: CurrentChannel | null = null;
  /** An address that one address page hands to another. */
  AddressItem: AddressRecord | null = null;
  splashImageUrl = '';
  guaidListUrl: string[] = [];
  navigationUrl: FirstPage | null = null;
  username = 'velmora';

  /** Whose order is in preparation while his login has run out. */
  private orderOwner: LoginResult | undefined = undefined;
  /** The pages that he has left open, by their keys. */
  private openPages: readonly string[] = [];

  /** Settles when what the phone keeps has been read. */
  readonly isRestored: Promise<void>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'restore' | 'orderOwner' | 'openPages'>(
      this,
      {
        rootStore: false,
        isRestored: false,
        orderOwner: false,
        openPages: false,
        pagesOfOther: false,
        restore: false,
        userInfo: observableRef,
        shopAndSite: observableRef,
        allMallList: observableRef,
        selfMallList: observableRef,
        memberSuperiorChannelList: observableRef,
        currentSelfMallInfo: observableRef,
        currentMemberSuperChannel: observableRef,
      },
      {autoBind: true},
    );
    this.isRestored = this.restore();
  }

  /** Tells apart whose data pages show: a user has others in each of his roles. A guest has none. */
  get accountKey(): string | undefined {
    return this.userInfo ? accountKeyOf(this.userInfo) : undefined;
  }

  private async restore() {
    const read = async <Field extends keyof this>(key: string, field: Field) => {
      const value = await getAsyncStorage(key).catch(() => null);
      // What is no record is damaged and counts as none.
      const record = typeof value === 'object' ? value : null;
      runInAction(() => {
        this[field] = record as this[Field];
      });
    };
    await Promise.all([
      read(USER_INFO, 'userInfo'),
      read(SHOP_AND_SITE, 'shopAndSite'),
      read(ALL_MALL_LIST, 'allMallList'),
      read(CURRENT_CHANNEL_INFO, 'currentMemberSuperChannel'),
      read(CURRENT_SELF_INFO, 'currentSelfMallInfo'),
    ]);
    runInAction(() => {
      const mall = this.shopAndSite;
      // Without its mall, or the merchant of a self-operated one, the app starts with the choice of one.
      const isWhole = mall && isMall(mall) && (!isSelfOperated(mall) || this.currentSelfMallInfo);
      this.shopAndSite = isWhole ? completeMall(mall) : null;
    });
  }

  /** Enters a mall. A self-operated one comes with its merchant in the same step: both together name its template. */
  async setShopAndSite(next: ShopAndSiteInput, merchant?: SelfMall | null) {
    const mall = completeMall(next);
    const isOther = this.shopAndSite?.shopId !== mall.shopId;
    // The request layer has told of a failure; the new mall does not wait for its neighbours.
    if (isOther) this.fetchAllMallList(mall.siteId).catch(() => undefined);
    await setAsyncStorage(SHOP_AND_SITE, mall);
    await runInAction(() => {
      this.shopAndSite = mall;
      if (isOther) this.rootStore.templateStore.forgetMall();
      return merchant === undefined ? undefined : this.updateCurrSelfMallInfo(merchant);
    });
  }

  /** Whether the pages belong to another account than this one, be it of the same user: its login may have run out. */
  isOtherAccount(user: LoginResult): boolean {
    const owner = this.orderOwner ?? this.userInfo;
    return owner !== null && accountKeyOf(owner) !== accountKeyOf(user);
  }

  /** The pages that somebody else than this user has left open when his login ran out. */
  pagesOfOther({userId}: LoginResult): readonly string[] {
    return this.orderOwner?.userId === userId ? [] : this.openPages;
  }

  /** What the last user had in preparation, and what his channel offers to its members alone. */
  private forgetLast() {
    this.rootStore.confirmOrderStore.clearAll();
    this.rootStore.templateStore.resetChannelMallDesignConfig();
    forgetEntries();
  }

  async setUserInfo(user: LoginResult) {
    await setAsyncStorage(USER_INFO, user);
    runInAction(() => {
      const owner = this.orderOwner ?? this.userInfo;
      if (owner && owner.userId !== user.userId) this.forgetLast();
      this.orderOwner = undefined;
      this.openPages = [];
      if (user.userId !== this.userInfo?.userId) this.rootStore.templateStore.forgetCollected();
      this.userInfo = user;
    });
  }

  /**
   * Logs out. The mall, the search histories and the consent stay. When the login has only run out, the order in
   * preparation and what was entered in forms stay too, for the same user.
   */
  async removeUserInfo({hasRunOut = false, openPages = [] as string[]} = {}) {
    for (const key of [TOKEN, USER_INFO, SECURITY_GET, CURRENT_CHANNEL_INFO, SHARE_CODE_NUM, CURRENT_CITY]) {
      await removeAsyncStorage(key);
    }
    // An address belongs to the member; an area serves whoever comes next.
    const deliveryTo = await getAsyncStorage<{type?: string}>(DELIVERY_TO).catch(() => null);
    if (deliveryTo?.type === 'address') await removeAsyncStorage(DELIVERY_TO);
    runInAction(() => {
      if (!hasRunOut) {
        this.orderOwner = undefined;
        this.openPages = [];
        this.forgetLast();
      } else if (this.userInfo) {
        this.orderOwner = this.userInfo;
        this.openPages = openPages;
      }
      this.userInfo = null;
      this.rootStore.templateStore.forgetCollected();
      this.currentMemberSuperChannel = null;
    });
  }

  async refreshUserInfo() {
    const asking = this.accountKey;
    const {code, data} = await PublicApi.getMemberMobileLoginReget();
    // Who has logged out meanwhile stays so.
    if (code === CODE_SUCCESS && this.accountKey === asking) await this.setUserInfo(data);
  }

  async fetchAllMallList(siteId: number) {
    const {code, data} = await PublicApi.postTemplateMobileShopMobileAll({
      siteId,
      environment: ENVIRONMENT.APP,
    });
    if (code !== CODE_SUCCESS) return;
    await setAsyncStorage(ALL_MALL_LIST, data ?? []);
    runInAction(() => {
      this.allMallList = data ?? [];
    });
  }

  /** The self-operated malls of a shop; none when the gateway does not tell them. */
  async findSelfMallList(shopId: number | string): Promise<SelfMall[]> {
    const reply = await PublicApi.getTemplateMobileShopMobileSelfBusinessShopList({shopId}).catch(() => null);
    const list = (reply?.code === CODE_SUCCESS && reply.data) || [];
    runInAction(() => {
      this.selfMallList = list;
    });
    return list;
  }

  /** The channels that the logged-in member belongs to. */
  async findCurrMemberSuperiorChannel(): Promise<UpperChannel[]> {
    const reply = await PublicApi.getTemplateMobileMemberChannelMobileFindUpperChannel().catch(() => null);
    const list = (reply?.code === CODE_SUCCESS && reply.data) || [];
    runInAction(() => {
      this.memberSuperiorChannelList = list;
    });
    return list;
  }

  updateCurrSelfMallInfo(mall?: SelfMall | null) {
    this.currentSelfMallInfo = mall;
    return mall ? setAsyncStorage(CURRENT_SELF_INFO, mall) : removeAsyncStorage(CURRENT_SELF_INFO);
  }

  updateCurrMemberSuperiorChannel(channel?: CurrentChannel | null) {
    this.currentMemberSuperChannel = channel ?? null;
    return channel
      ? setAsyncStorage(CURRENT_CHANNEL_INFO, channel)
      : removeAsyncStorage(CURRENT_CHANNEL_INFO);
  }

  setAddressItem(address: AddressRecord | null) {
    this.AddressItem = address;
  }

  setSplashImage(url: string) {
    this.splashImageUrl = url;
  }

  setGuaidImageList(urls: string[]) {
    this.guaidListUrl = urls;
  }

  setNavigationUrl(page: FirstPage) {
    this.navigationUrl = page;
  }

  setUserName(name: string) {
    this.username = name;
  }
}
