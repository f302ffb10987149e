import {action, observable} from 'mobx';
import {PublicApi} from '@/api';
import type {OfferedCoupon} from '@/api/types/marketing';
import {CODE_SUCCESS} from '@/services/request';

export const RECEIVED = 3;

/** The coupons that the vendors of the list hand out. Each vendor's are asked for once, when he comes on screen. */
export class ShopCoupons {
  private readonly lists = observable.map<string, OfferedCoupon[]>({}, {deep: false});
  private readonly asked = new Set<string>();

  constructor(private readonly shopId: number | undefined) {}

  of = (shopKey: string): OfferedCoupon[] => this.lists.get(shopKey) ?? [];
  has = (shopKey: string) => this.of(shopKey).length > 0;

  private readonly keep = action((shopKey: string, coupons: OfferedCoupon[]) => {
    this.lists.set(shopKey, coupons);
  });

  async ask(shopKey: string, memberId: number, roleId: number) {
    if (this.asked.has(shopKey)) return;
    this.asked.add(shopKey);
    const query = {shopId: String(this.shopId), memberId, roleId};
    const reply = await PublicApi.getMarketingMobileCouponListByShop(query).catch(() => null);
    if (reply?.code === CODE_SUCCESS && reply.data?.length) this.keep(shopKey, reply.data);
  }

  receive({belongType, couponId}: OfferedCoupon) {
    return PublicApi.postMarketingMobileCouponReceive({shopId: this.shopId, belongType, couponId});
  }

  markReceived(received: OfferedCoupon) {
    for (const [shopKey, list] of this.lists) {
      const next = list.map(coupon =>
        coupon === received ? {...coupon, completeReceive: RECEIVED} : coupon,
      );
      if (list.includes(received)) this.keep(shopKey, next);
    }
  }
}
