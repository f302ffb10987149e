/** The levels that a member climbs at one shop or channel, with the activity points that each needs. */
const LEVELS = [
  {levelTag: '铜牌会员', from: 0, discount: '2%', rate: '0.5%', points: '1倍'},
  {levelTag: '银牌会员', from: 1000, discount: '5%', rate: '1%', points: '1.5倍'},
  {levelTag: '金牌会员', from: 3000, discount: '8%', rate: '1.5%', points: '2倍'},
  {levelTag: '铂金会员', from: 8000, discount: '10%', rate: '2%', points: '3倍'},
  {levelTag: '黑金会员', from: 20_000, discount: '12%', rate: '3%', points: '5倍'},
];

type Level = (typeof LEVELS)[number];

const rightsOf = ({discount, rate, points}: Level) => [
  {rightTypeEnum: 1, name: '会员价', parameter: discount, remark: '购买店内商品享受会员折扣'},
  {rightTypeEnum: 2, name: '交易返现', parameter: rate, remark: '订单完成后按实付金额返现'},
  {rightTypeEnum: 3, name: '积分加倍', parameter: points, remark: '每消费1元累积积分，可兑换礼品'},
];

/** What membership brings to begin with. */
export const firstRights = rightsOf(LEVELS[0]);

export function levelOf(score: number) {
  const level = LEVELS.filter(({from}) => from <= score).length;
  const next = LEVELS[level];
  return {
    level,
    levelTag: LEVELS[level - 1].levelTag,
    score,
    nextScore: next?.from ?? 0,
    nextLevelTag: next?.levelTag ?? '',
    rights: rightsOf(LEVELS[level - 1]),
  };
}
