import type {TradeComment} from '../../src/api/types/member';
import type {BuyerOrderProduct} from '../../src/api/types/order';
import type {HeldOrder} from '../data/orderStages';
import {type Call, kept, type MemberCall, Refusal} from '../route';
import {ordersOf, timeText} from './orders';

type Line = {order: HeldOrder; product: BuyerOrderProduct};

type Said = {star: number; comment: string; pics: string[]};

type Written = Said & {productId: number; memberName: string; dealTime: string; replyContent?: string};

/** What buyers have said, by the order lines that it is about. */
const written = kept(
  () =>
    new Map<number, Written>([
      [
        701201,
        {
          productId: 1151,
          memberName: '杭州云栖商贸有限公司',
          star: 4,
          comment: '做工扎实，包装也很用心。颜色比图片上略深一点，不影响使用，下次还会再来。',
          pics: ['/pictures/goods/1151-1.svg', '/pictures/goods/1151-2.svg'],
          dealTime: '2026-03-18 14:26:00',
          replyContent: '感谢您的支持，不同屏幕的颜色会有细微差别，欢迎再次光临。',
        },
      ],
    ]),
);

/** As the comments name the kind of an order: spot goods, or goods for points. */
const orderTypeOf = ({orderMode}: HeldOrder) => (orderMode >= 10 ? 7 : 3);

const finishedLines = (call: MemberCall): Line[] =>
  ordersOf(call)
    .filter(({stage}) => stage === 'done')
    .flatMap(order => order.products.map(product => ({order, product})));

/** Nothing of the order is left to comment on. */
export const isCommented = ({products}: HeldOrder, call: Call) =>
  products.every(({orderProductId}) => written(call).has(orderProductId));

/** What has been said of goods by the buyers here, the newest first. */
export const commentsAbout = (goodsId: number, call: Call) =>
  [...written(call)]
    .filter(([, {productId}]) => productId === goodsId)
    .map(([id, {memberName, star, comment, pics}]) => ({id, memberName, star, comment, pics}))
    .reverse();

export const linesToComment = (call: MemberCall) =>
  finishedLines(call)
    .filter(({product}) => !written(call).has(product.orderProductId))
    .map(({product: {orderProductId, productId, logo, name}}) => ({orderProductId, productId, logo, name}));

const about = ({order, product}: Line) => ({
  id: product.orderProductId,
  product: product.name,
  productImgUrl: product.logo,
  productId: product.productId,
  skuId: product.skuId,
  productMemberId: order.vendorMemberId,
  orderType: orderTypeOf(order),
});

export const commentsWritten = (call: MemberCall): TradeComment[] =>
  finishedLines(call)
    .flatMap(line => {
      const said = written(call).get(line.product.orderProductId);
      return said
        ? {...about(line), ...said, subMemberName: call.member.name, subMemberLogo: call.member.logo}
        : [];
    })
    .sort((one, other) => other.dealTime.localeCompare(one.dealTime));

const PRAISE = ['付款及时，沟通顺畅，期待再次合作。', '收货确认很快，是值得信赖的买家。'];

/** What the vendors of finished orders say of the buyer. */
export const commentsReceived = (call: MemberCall): TradeComment[] =>
  finishedLines(call)
    .filter(({order, product}) => product === order.products[0])
    .map(({order, product}, index) => ({
      ...about({order, product}),
      memberName: order.vendorMemberName,
      memberLogo: order.logo,
      star: 5 - (index % 2),
      dealTime: order.receiptTime ?? order.createTime,
      comment: PRAISE[index % PRAISE.length],
      pics: [],
    }));

export function lineToComment(id: number, call: MemberCall) {
  const line = linesToComment(call).find(({orderProductId}) => orderProductId === id);
  if (!line) throw new Refusal('该商品已评价或订单未完成');
  return line;
}

export function writeComment(orderProductId: number, {star, comment, pics}: Said, call: MemberCall) {
  const {productId} = lineToComment(orderProductId, call);
  if (!(star >= 1 && star <= 5)) throw new Refusal('请选择评分');
  if (!comment.trim()) throw new Refusal('请输入评价内容');
  if (pics.length > 4 || pics.some(pic => !/^https?:/.test(pic))) throw new Refusal('图片还没有上传');
  const {company: memberName} = call.member;
  written(call).set(orderProductId, {productId, memberName, star, comment, pics, dealTime: timeText()});
}
