const DAY = 86_400_000;
const timeAgo = (days: number) =>
  new Date(Date.now() - days * DAY).toISOString().replace('T', ' ').slice(0, 16);

const rows = <Row>(count: number, row: (index: number) => Row) =>
  Array.from({length: count}, (_, index) => row(index));
const pick = <Item>(items: Item[], index: number) => items[index % items.length];

/** What brought activity points, the newest first. */
export const levelHistory = () =>
  rows(38, index => ({
    id: 9400 - index,
    ruleName: pick(['订单完成', '评价商品', '每日登录', '邀请好友'], index),
    score: pick([120, 20, 5, 50], index),
    createTime: timeAgo(index * 2 + 1),
  }));

export const rightHistory = () =>
  rows(22, index => ({
    id: 9500 - index,
    rightTypeName: pick(['交易返现', '积分奖励', '价格折扣'], index),
    point: pick([18, 260, 35], index),
    createTime: timeAgo(index * 4 + 1),
  }));

export const rightSpendHistory = () =>
  rows(9, index => ({
    id: 9600 - index,
    rightTypeName: pick(['积分', '返现'], index),
    spendTypeName: pick(['兑换商品', '抵扣订单'], index),
    point: pick([500, 26], index),
    createTime: timeAgo(index * 6 + 2),
  }));

const PRODUCTS = ['双层防烫电热水壶 1.7升', '棘轮快速扳手 12件套', '语音计算器 大按键', '干粉灭火器 4公斤'];
const COMMENTS = [
  '付款及时，沟通顺畅，期待下次合作。',
  '收货后确认很快，资料齐全。',
  '约定的付款时间晚了两天，其余都好。',
  '临时更改收货地址，增加了配送成本。',
];
const STARS = [5, 5, 3, 1];
const levelOf = (star: number) => (star > 3 ? 3 : star === 3 ? 2 : 1);

/** Comments of the vendors: 0 all, 1 bad, 2 medium, 3 good. */
export const credits = (starLevel = 0) =>
  rows(24, index => ({
    id: 9700 - index,
    product: pick(PRODUCTS, index),
    comment: pick(COMMENTS, index),
    star: pick(STARS, index),
    createTime: timeAgo(index * 3 + 1),
    remark: `订单${202600 + index}`,
  })).filter(({star}) => !starLevel || levelOf(star) === starLevel);

export function creditSummary() {
  const total = credits().length;
  const share = (level: number) => Math.round((credits(level).length / total) * 100);
  return {total, good: share(3), medium: share(2), bad: share(1)};
}

const COMPLAINTS = [
  {days: 5, reason: '拒收货物', content: '货物送达后以颜色不符为由拒收，实际与订单一致。'},
  {days: 21, reason: '延迟付款', content: '账期到期后第十天才完成付款。'},
  {days: 210, reason: '虚假评价', content: '评价内容与交易事实不符，平台核实后已删除。'},
];

export const complaints = () => COMPLAINTS.map(({days, ...row}) => ({...row, createTime: timeAgo(days)}));

export function complaintSummary() {
  const within = (limit: number) => COMPLAINTS.filter(({days}) => days <= limit).length;
  return {
    sum: COMPLAINTS.length,
    last7days: within(7),
    last30days: within(30),
    last180days: within(180),
    before180days: COMPLAINTS.length - within(180),
  };
}
