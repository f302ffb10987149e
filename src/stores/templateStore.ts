import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {AdornContent, DesignTemplate, MallOwner, ShopHome} from '@/api/types/mall';
import {type ApiReply, CODE_SUCCESS, refusalOf} from '@/services/request';
import type {RootStore} from './rootStore';

type Template = 'mall' | 'client' | 'self' | 'channel';

/** How the operator has laid out the home pages of malls and shops. Nothing of it is kept on the phone. */
export class TemplateStore {
  mallDesignConfig: DesignTemplate | null | undefined = undefined;
  clientMallDesignConfig: DesignTemplate | undefined = undefined;
  /** The client mall to show in place of the current one. */
  clientMallId: number | undefined = undefined;
  selfMallDesignConfig: AdornContent | null | undefined = undefined;
  selfInfo: MallOwner | undefined = undefined;
  channelMallDesignConfig: AdornContent | null | undefined = undefined;
  channelInfo: MallOwner | undefined = undefined;
  /** The shop that was visited last. */
  shopInfo: ShopHome | undefined = undefined;
  /** Whether the user has collected a shop, as far as it was told or changed since he logged in. */
  collectedShops: ReadonlyMap<number, boolean> = new Map();
  /** Home pages show their placeholders while a mall's template is on its way. */
  getMallConfigLoading = true;
  /** Why the gateway has refused the newest template. */
  refusal = '';

  /** The number of the latest load of each template: only that one may write. */
  private latest: Record<Template, number> = {mall: 0, client: 0, self: 0, channel: 0};

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'latest' | 'load' | 'loadMall'>(
      this,
      {
        rootStore: false,
        latest: false,
        load: false,
        loadMall: false,
        mallDesignConfig: observableRef,
        clientMallDesignConfig: observableRef,
        selfMallDesignConfig: observableRef,
        selfInfo: observableRef,
        channelMallDesignConfig: observableRef,
        channelInfo: observableRef,
        shopInfo: observableRef,
        collectedShops: observableRef,
      },
      {autoBind: true},
    );
  }

  /** Asks for a template and hands it on, or null when the gateway gave none. Of two loads the later call wins. */
  private async load<Data>(
    template: Template,
    call: Promise<ApiReply<Data>>,
    apply: (data: Data | null) => void,
  ): Promise<Data | null> {
    const number = ++this.latest[template];
    const reply = await call.catch(() => null);
    const data = (reply?.code === CODE_SUCCESS && reply.data) || null;
    if (number === this.latest[template]) {
      runInAction(() => {
        this.refusal = (reply && refusalOf(reply)) || '';
        apply(data);
      });
    }
    return data;
  }

  private loadMall<Data>(
    template: Template,
    call: Promise<ApiReply<Data>>,
    apply: (data: Data | null) => void,
  ) {
    this.getMallConfigLoading = true;
    return this.load(template, call, data => {
      this.getMallConfigLoading = false;
      apply(data);
    });
  }

  getMallDesignConfig(shopId?: number): Promise<DesignTemplate | null> {
    const query = {siteId: 1, shopId: shopId ?? this.rootStore.userStore.shopAndSite?.shopId};
    const call = PublicApi.getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateB(query);
    return this.loadMall('mall', call, data => {
      this.mallDesignConfig = data;
    });
  }

  getClientMallDesignConfig(shopId?: number): Promise<DesignTemplate | null> {
    const current = this.rootStore.userStore.shopAndSite?.shopId;
    const query = {siteId: 1, shopId: shopId ?? this.clientMallId ?? current};
    const call = PublicApi.getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateC(query);
    return this.loadMall('client', call, data => {
      if (!data) return;
      this.clientMallDesignConfig = data;
      // Goods and coupons are asked for in the mall whose template is shown, so both change in one step.
      if (shopId) this.clientMallId = shopId;
    });
  }

  async getSelfMallDesignConfig(
    siteId: number,
    shopId: number,
    memberId: number,
  ): Promise<AdornContent | null> {
    const call = PublicApi.getTemplateMobileMemberSelfMobileMemberSelfMain({siteId, shopId, memberId});
    const data = await this.loadMall('self', call, next => {
      if (!next) return;
      this.selfInfo = next;
      this.selfMallDesignConfig = next.adornContent ?? null;
    });
    return data?.adornContent ?? null;
  }

  async getChannelDesignConfig(
    shopId: number,
    memberId: number,
    roleId: number,
  ): Promise<AdornContent | null> {
    const call = PublicApi.getTemplateMobileMemberChannelMobileMemberChannelMain({shopId, memberId, roleId});
    const data = await this.loadMall('channel', call, next => {
      if (!next) return;
      this.channelInfo = next;
      this.channelMallDesignConfig = next.adornContent ?? null;
    });
    return data?.adornContent ?? null;
  }

  setVisitedShop(shop: ShopHome) {
    this.shopInfo = shop;
  }

  setCollected(shopId: number, isCollected: boolean) {
    this.collectedShops = new Map(this.collectedShops).set(shopId, isCollected);
  }

  /** Another user has other shops. */
  forgetCollected() {
    this.collectedShops = new Map();
  }

  /** Another mall is current: nothing of the last one stays on its home page. */
  forgetMall() {
    this.mallDesignConfig = undefined;
    this.clientMallDesignConfig = undefined;
    this.clientMallId = undefined;
    // The main tabs ask for the new mall's template at once.
    this.getMallConfigLoading = true;
  }

  setClientMallId(id: number | undefined) {
    this.clientMallId = id;
  }

  updateConfigLoading(isLoading: boolean) {
    this.getMallConfigLoading = isLoading;
  }

  resetSelfMallDesignConfig() {
    this.selfMallDesignConfig = undefined;
    this.selfInfo = undefined;
  }

  resetChannelMallDesignConfig() {
    this.channelMallDesignConfig = undefined;
    this.channelInfo = undefined;
  }
}
