import type {Goods} from './goods';
import {members} from './members';

const DAY = 86_400_000;

const BUYERS = [
  '云栖商贸',
  '远舟实业',
  '禾木商行',
  '梧桐贸易',
  '晴川酒店',
  '木棉书店',
  '北岸咖啡',
  '小满幼儿园',
];

/** What is said of goods, by the stars that go with it. */
const COMMENTS: Record<number, string[]> = {
  5: [
    '已经是第三次回购了，质量一直很稳定，同事们都说好用。',
    '包装很严实，第二天就到了。做工比想象中精细，细节处理到位，放在办公室很上档次，后续还会继续采购，也推荐给了隔壁公司。',
    '性价比很高，客服回复也快，开票很方便。',
  ],
  4: ['整体满意，颜色比图片略深一点。', '东西不错，就是物流慢了一天。'],
  3: ['中规中矩，对得起这个价格。'],
  2: ['有一件外包装压坏了，已经联系客服补发。'],
  1: ['和描述有差别，申请了退货。'],
};
const STARS = [5, 4, 5, 5, 3, 5, 4, 5, 2, 5, 4, 1];

/** Some goods are so new that nobody has said anything, or even bought them. */
const isNew = (goodsId: number) => goodsId % 7 === 3;

/** What buyers say of goods, the newest first. */
export const commentsOn = ({id, mainPic}: Pick<Goods, 'id' | 'mainPic'>) =>
  Array.from({length: isNew(id) ? 0 : 6 + ((id * 5) % 23)}, (_, index) => {
    const turn = id + index;
    const star = STARS[turn % STARS.length];
    return {
      id: id * 100 + index,
      memberName: BUYERS[turn % BUYERS.length],
      star,
      comment: COMMENTS[star][turn % COMMENTS[star].length],
      pics: Array.from({length: [0, 2, 0, 5, 0, 1][index % 6]}, (_entry, picture) =>
        mainPic.replace('.svg', `-${picture + 1}.svg`),
      ),
    };
  });

/** Who bought goods, the newest first. */
export const purchasesOf = ({id, unitName}: Pick<Goods, 'id' | 'unitName'>) =>
  Array.from({length: isNew(id) ? 0 : 4 + ((id * 7) % 31)}, (_, index) => {
    const {company, logo} = members[(id + index) % members.length];
    const time = new Date(Date.now() - (index + 0.3) * 1.7 * DAY + 8 * (DAY / 24));
    return {
      logo,
      buyerMemberName: company,
      createTime: time.toISOString().slice(0, 16).replace('T', ' '),
      quantity: 1 + ((id + index * 5) % 12),
      unit: unitName,
    };
  });
