const DAY = 86_400_000;

/** A coupon that the malls hand out. */
export type Coupon = {
  id: number;
  name: string;
  /** 1 platform, 2 merchant. */
  belongType: number;
  denomination: number;
  useConditionMoney: number;
  validDays: number;
  /** What the coupon is limited to, if anything. */
  limits?: {brandIds?: number[]; categoryIds?: number[]; productIds?: number[]};
  /** Only for members who have never ordered. */
  isForNewMembers?: boolean;
  /** The vendor who hands it out in his shop. */
  memberId?: number;
};

const shopCoupon = (
  id: number,
  memberId: number,
  denomination: number,
  useConditionMoney: number,
): Coupon => ({
  id,
  name: '店铺满减券',
  belongType: 2,
  denomination,
  useConditionMoney,
  validDays: 12,
  memberId,
});

export const coupons: Coupon[] = [
  {id: 701, name: '全场通用券', belongType: 1, denomination: 30, useConditionMoney: 299, validDays: 15},
  {
    id: 702,
    name: '新人专享券',
    belongType: 1,
    denomination: 50,
    useConditionMoney: 200,
    validDays: 7,
    isForNewMembers: true,
  },
  {
    id: 703,
    name: '厨房电器券',
    belongType: 2,
    denomination: 20,
    useConditionMoney: 159,
    validDays: 30,
    limits: {productIds: [1001, 1002, 1006, 1007]},
  },
  {
    id: 704,
    name: '办公文具券',
    belongType: 1,
    denomination: 15,
    useConditionMoney: 99,
    validDays: 10,
    limits: {categoryIds: [304]},
  },
  {
    id: 705,
    name: '素织家纺券',
    belongType: 2,
    denomination: 40,
    useConditionMoney: 300,
    validDays: 20,
    limits: {brandIds: [83]},
  },
  {id: 706, name: '渠道补货券', belongType: 2, denomination: 100, useConditionMoney: 1000, validDays: 5},
  {id: 707, name: '满额立减券', belongType: 1, denomination: 80, useConditionMoney: 699, validDays: 3},
  shopCoupon(711, 4001, 15, 200),
  shopCoupon(712, 4009, 20, 199),
  shopCoupon(713, 4009, 50, 499),
  shopCoupon(714, 4016, 25, 300),
  shopCoupon(715, 4022, 10, 99),
];

/** What every member still has from earlier purchases. */
export const keptCoupons: Coupon[] = [
  {id: 721, name: '平台满减券', belongType: 1, denomination: 20, useConditionMoney: 199, validDays: 9},
  {id: 722, name: '平台老客券', belongType: 1, denomination: 10, useConditionMoney: 50, validDays: 26},
  shopCoupon(723, 4001, 12, 100),
  shopCoupon(724, 4009, 5, 30),
  {
    id: 725,
    name: '新品尝鲜券',
    belongType: 2,
    denomination: 8,
    useConditionMoney: 60,
    validDays: 1,
    limits: {productIds: [1001, 1002, 1017]},
    memberId: 4001,
  },
  {
    id: 726,
    name: '工具专用券',
    belongType: 2,
    denomination: 6,
    useConditionMoney: 20,
    validDays: 18,
    limits: {productIds: [1075, 1074]},
    memberId: 4009,
  },
];

/** What every member has used or let lapse. */
export const formerCoupons: {used: Coupon[]; expired: Coupon[]} = {
  used: [
    {id: 731, name: '平台满减券', belongType: 1, denomination: 25, useConditionMoney: 259, validDays: 10},
  ],
  expired: Array.from({length: 12}, (_, index) => ({
    ...shopCoupon(741 + index, 4001 + index, 5 + (index % 4) * 5, 99 + index * 10),
    ...(index % 3 === 0 && {name: '平台限时券', belongType: 1, memberId: undefined}),
  })),
};

/** A coupon as its new owner is told of it. A minute has passed, so that one for a day always reads as ending soon. */
export function receivedCoupon({validDays, limits, isForNewMembers, ...coupon}: Coupon) {
  const start = Date.now() - 60_000;
  const end = start + validDays * DAY;
  return {...coupon, ...limits, validTimeStart: start, validTimeEnd: end, releaseTimeEnd: end};
}
