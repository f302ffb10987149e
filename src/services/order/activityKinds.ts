/** The number that goods carry for each kind of activity; some kinds share one. Nothing else has number 10. */
export const ACTIVITY_NAME_TO_NUMBER = {
  specialOffer: 1,
  plummet: 2,
  discount: 3,
  fullQuantitySub: 4,
  fullQuantityDiscount: 4,
  fullMoneySub: 5,
  fullMoneyDiscount: 5,
  giveProduct: 6,
  giveCoupon: 6,
  morePiece: 7,
  combination: 8,
  groupPurchase: 9,
  bargain: 11,
  secKill: 12,
  fullSwap: 13,
  buySwap: 13,
  preSale: 14,
  setMeal: 15,
  attempt: 16,
} as const;

/** Hot-selling goods are a block of a page like the others, but no activity. */
export type ActivityName = 'hot' | keyof typeof ACTIVITY_NAME_TO_NUMBER;

export const ACTIVITY_LIST = ['hot', ...Object.keys(ACTIVITY_NAME_TO_NUMBER)] as ActivityName[];

export const {
  combination: ACTIVITY_COMBINATION_NUMBER,
  groupPurchase: ACTIVITY_GROUPPURCHASE_NUMBER,
  giveCoupon: ACTIVITY_GIVECOUPON_NUMBER,
  secKill: ACTIVITY_SECKILL_NUMBER,
  setMeal: ACTIVITY_SETMEAL_NUMBER,
} = ACTIVITY_NAME_TO_NUMBER;
