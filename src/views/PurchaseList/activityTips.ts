import {subtractMoney} from '@/services/money';
import {ACTIVITY_NAME_TO_NUMBER as KIND} from '@/services/order/activityKinds';
import type {LeadingActivity} from '@/services/order/lines';
import {formatMessage, type TextId} from '@/services/text';

/** What a line of the purchase list says of an activity that it is sold under. */
export type Tip = {
  tag: string;
  texts: string[];
  /** Where the tip leads: the goods of the activity, or those to exchange. */
  link?: 'goods' | 'exchange';
  /** Seconds until the activity ends, when the list was loaded. */
  countdown?: number;
};

const text = (id: TextId) => formatMessage({id});

/** What a reduction counts and what it gives, by the activity's kind and its sort of reduction. */
const REDUCTIONS: Record<string, TextId | undefined> = {
  '4-1': 'purchaseOrder.tip.pieces.money',
  '4-2': 'purchaseOrder.tip.pieces.share',
  '5-3': 'purchaseOrder.tip.money.money',
  '5-4': 'purchaseOrder.tip.money.share',
  '7': 'purchaseOrder.tip.pieces.share',
};

/** The steps of a reduction: "满3件，总价减免20元;". */
export function fnGetActivityTips({activityType, concreteType, ladders}: LeadingActivity): string {
  const id = REDUCTIONS[`${activityType}-${concreteType}`] ?? REDUCTIONS[`${activityType}`];
  if (!id) return text('purchaseOrder.noTip');
  return (ladders ?? [])
    .flatMap(ladder => Object.entries(ladder).slice(0, 1))
    .map(([from, value]) =>
      formatMessage({
        id,
        from,
        value: Number(value),
        tenths: Number(value) / 10,
        percent: subtractMoney(100, Number(value)),
      }),
    )
    .join('');
}

type Described = {
  desc?: string;
  limit?: number;
  items?: {desc?: string | null; num?: number | null}[] | null;
};

/** Some kinds describe themselves with texts, others with records. */
const textsOf = (descriptions: unknown[]) => descriptions.filter(entry => typeof entry === 'string');

function reductionText(activity: LeadingActivity, descriptions: Described[]) {
  const own = descriptions.flatMap(({desc}) => desc || []);
  return own.length ? own.join('; ') : fnGetActivityTips(activity);
}

/** A gift is earned by pieces or by money. */
function giftText({concreteType}: LeadingActivity, descriptions: Described[]) {
  const countsPieces = concreteType === 9 || concreteType === 10;
  const id = countsPieces ? 'purchaseOrder.tip.pieces.gifts' : 'purchaseOrder.tip.money.gifts';
  return descriptions
    .map(({limit, items}) => {
      const gifts = (items ?? []).map(({desc, num}) => (desc ? `${desc}X${num ?? 1};` : '')).join('');
      return formatMessage({id, from: limit, gifts});
    })
    .join('');
}

const exchangeText = (descriptions: Described[]) =>
  descriptions.flatMap(({items}) => (items ?? []).map(({desc}) => (desc ? `${desc};` : ''))).join('');

/** The tip of an activity; null for those that a line does not speak of. */
export function tipOf(activity: LeadingActivity | undefined): Tip | null {
  if (!activity?.activityId) return null;
  const {activityType, belongType, preferentialTag, specialMap} = activity;
  const tag = preferentialTag || text('purchaseOrder.biaoqianbuzai');
  const descriptions = activity.preferentialTagDescs ?? [];
  const records = descriptions as Described[];
  const isMerchants = belongType === 2;

  switch (activityType) {
    case KIND.specialOffer:
    case KIND.plummet:
    case KIND.discount:
      return {tag, texts: textsOf(descriptions)};
    case KIND.combination:
      return {tag, texts: textsOf(descriptions), link: 'goods'};
    case KIND.setMeal:
      return isMerchants ? {tag, texts: textsOf(descriptions)} : null;
    case KIND.fullQuantitySub:
    case KIND.fullMoneySub:
    case KIND.morePiece:
      return {tag, texts: [reductionText(activity, records)], link: 'goods'};
    case KIND.giveProduct:
      return {tag, texts: [giftText(activity, records)]};
    case KIND.fullSwap:
      return {tag, texts: [exchangeText(records)], link: 'exchange'};
    case KIND.secKill: {
      if (!isMerchants) return null;
      const countdown = specialMap?.countdown ?? 0;
      return countdown > 0 ? {tag, texts: [], countdown} : {tag, texts: textsOf(descriptions).slice(0, 1)};
    }
    default:
      return null;
  }
}
