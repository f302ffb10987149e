import type {MessageKind, MessageRecord} from '../../src/api/types/message';

const HOUR = 3_600_000;

type Sample = Pick<MessageRecord, 'title' | 'content' | 'code' | 'number'>;

const TRADE: Sample[] = [
  {
    title: '订单已发货',
    content: '您的订单 CG7001 已由顺丰速运发出，预计明天送达，请保持电话畅通。',
    code: 'order',
    number: 'CG7001',
  },
  {
    title: '报价单待确认',
    content: '供应商已对询价单 XJ7101 提交报价，请在三天内确认报价单 BJ7201。',
    code: 'bj',
    number: 'BJ7201',
  },
  {title: '询价单已受理', content: '询价单 XJ7101 已由供应商受理。', code: 'xj', number: 'XJ7101'},
  {title: '订单待支付', content: '订单 CG7005 还未支付，超时将自动取消。', code: 'order', number: 'CG7005'},
];

/** Some of them fill more than a page. */
const notices: Sample[] = Array.from({length: 23}, (_, index) => ({
  title: ['物流时效提醒', '新品上架', '服务升级通知'][index % 3],
  content: [
    '受天气影响，华东部分地区的包裹可能晚到一至两天，敬请谅解。',
    '您关注的店铺上架了新品，前一百名下单的会员可享九折。',
    '在线客服的服务时间延长至每天 22:00，节假日照常为您服务。',
  ][index % 3],
}));

const SAMPLES: Record<MessageKind, Sample[]> = {
  system: [
    {
      title: '账号安全提醒',
      content:
        '您的账号在新设备上登录。如果不是您本人操作，请立即修改密码。\n\n登录地点：浙江省杭州市\n登录方式：短信验证码',
    },
    {title: '平台服务协议更新', content: '平台服务协议将于下月一日起更新，主要调整了发票与退款的处理时限。'},
  ],
  trade: TRADE,
  purchase: [
    {title: '采购单待审核', content: '采购单 CG7002 已提交，等待一级审核。'},
    {title: '采购计划提醒', content: '本月办公耗材的采购计划还有三项没有下单。'},
  ],
  afterSale: [{title: '退货申请已通过', content: '您的退货申请 TH7301 已通过，请在七天内寄回商品。'}],
  capital: [{title: '余额变动', content: '您的余额账户收到退款 128.00 元。'}],
  notice: notices,
};

/** So many of each kind have not been read. */
const UNREAD: Record<MessageKind, number> = {
  system: 1,
  trade: 2,
  purchase: 0,
  afterSale: 0,
  capital: 0,
  notice: 3,
};

/** Newest first, as every member finds them. */
export const sampleMessages = () =>
  Object.entries(SAMPLES).flatMap(([word, rows], type) =>
    rows.map((row, index) => ({
      ...row,
      kind: word as MessageKind,
      id: type * 100 + index + 1,
      sendTime: Date.now() - (index * 7 + type + 1) * HOUR,
      status: index < UNREAD[word as MessageKind] ? 0 : 1,
    })),
  );
