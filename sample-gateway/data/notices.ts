type Notice = {id: number; columnType: number; title: string; content: string};

const text = (...paragraphs: string[]) => paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('');

/** Column 2: what a user agrees to; column 4: what a member of a shop agrees to. */
export const notices: Notice[] = [
  {
    id: 1,
    columnType: 2,
    title: '隐私政策',
    content: text(
      '我们重视您的个人信息。本政策说明我们在您浏览商城、下单和售后时收集哪些信息，以及如何使用和保护它们。',
      '<b>一、我们收集的信息</b>',
      '注册时的手机号码和企业名称；下单时的收货人、地址和发票信息；为显示所在城市的商品，经您同意后读取的位置。',
      '<b>二、我们如何使用</b>',
      '仅用于完成交易、配送、开票和售后，以及向您发送订单消息。未经您同意，我们不会提供给无关的第三方。',
      '<b>三、您的权利</b>',
      '您可以随时在“账号设置”中查看和更正信息、撤回授权或注销账号。',
    ),
  },
  {
    id: 2,
    columnType: 2,
    title: '用户协议',
    content: text(
      '欢迎使用维洛商城。使用本应用即表示您同意本协议。',
      '您应提供真实的注册信息，并妥善保管账号和密码。账号下的操作视为您本人的操作。',
      '商品由各商家提供，价格、库存和运费以下单页面显示的为准。',
    ),
  },
  {
    id: 3,
    columnType: 4,
    title: '店铺会员服务协议',
    content: text('成为店铺会员后，您可享受会员价、积分和优惠券。店铺可根据您的采购情况调整会员等级。'),
  },
];
