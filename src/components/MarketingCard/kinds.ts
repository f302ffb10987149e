import type {MarketingName} from '@/api/types/template';

export type MarketingKind = {
  /** The templates' own number; goods carry others for their activities. */
  type: number;
  /** The `marketingName` of a template block. */
  key: MarketingName;
  /** Ground of the card's head on the home of a shop. */
  color: string;
};

const ORANGE = '#FFEBCC';
const RED = '#FFE0E0';
const VIOLET = '#DBD3FF';
const GREEN = '#CFF5ED';

export const MARKETING_TYPE_LIST: MarketingKind[] = [
  {type: 1, key: 'specialOffer', color: ORANGE},
  {type: 2, key: 'plummet', color: RED},
  {type: 3, key: 'fullQuantitySub', color: ORANGE},
  {type: 4, key: 'discount', color: VIOLET},
  {type: 5, key: 'fullQuantityDiscount', color: ORANGE},
  {type: 6, key: 'fullMoneySub', color: VIOLET},
  {type: 7, key: 'fullMoneyDiscount', color: ORANGE},
  {type: 8, key: 'giveProduct', color: ORANGE},
  {type: 9, key: 'giveCoupon', color: VIOLET},
  {type: 10, key: 'morePiece', color: GREEN},
  {type: 11, key: 'combination', color: VIOLET},
  {type: 12, key: 'secKill', color: RED},
  {type: 13, key: 'groupPurchase', color: ORANGE},
  {type: 14, key: 'fullSwap', color: VIOLET},
  {type: 15, key: 'buySwap', color: VIOLET},
  {type: 16, key: 'preSale', color: RED},
  {type: 17, key: 'attempt', color: VIOLET},
  {type: 18, key: 'setMeal', color: ORANGE},
  {type: 19, key: 'bargain', color: VIOLET},
];

export const DEFAULT_COLOR = ORANGE;

/** The two colours of a kind's own badge, by the colour of its head. */
export const BADGE_COLORS: Record<string, [string, string]> = {
  [ORANGE]: ['#FFB54A', '#FF7A1A'],
  [RED]: ['#FF8A7A', '#EF3346'],
  [VIOLET]: ['#A291FF', '#6A55E8'],
  [GREEN]: ['#5ED9BE', '#00A98F'],
};
