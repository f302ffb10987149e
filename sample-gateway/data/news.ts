const HOUR = 3_600_000;

type Line = [title: string, column: string, poster: string, hoursAgo: number, reads: number, text: string];

const lines: Line[] = [
  [
    '办公用品集采怎么省？三家企业的做法',
    '采购指南',
    'office',
    2,
    3289,
    '把零散的需求并成每月两次的订单，是最容易见效的一步。',
  ],
  [
    '新版安全帽国标下月实施，旧款还能用吗',
    '政策解读',
    'safety',
    5,
    5120,
    '在保质期内且未受过冲击的安全帽可以继续使用，新采购的须符合新国标。',
  ],
  [
    '明前龙井开采，今年价格稳中有降',
    '行情',
    'tea',
    9,
    1876,
    '气温回升较早，头采时间比去年提前四天，产量略增。',
  ],
  [
    '食堂换新：商用电饭煲选购要点',
    '采购指南',
    'appliance',
    20,
    964,
    '先按用餐人数定容量，再看电压和清洗是否方便。',
  ],
  [
    '电动工具电池能混用吗？工程师这样说',
    '使用技巧',
    'tools',
    27,
    2431,
    '电压相同、接口一致还不够，保护电路不匹配会缩短电池寿命。',
  ],
  [
    '维洛物流提速，华东地区实现次日达',
    '平台公告',
    'channel',
    34,
    4103,
    '新仓库位于嘉兴，覆盖六省一市的常备商品。',
  ],
  [
    '降噪耳机走进办公室，话务团队效率提升两成',
    '行业动态',
    'digital',
    50,
    1542,
    '嘈杂环境下的通话重复率明显下降，员工也更不容易疲劳。',
  ],
  [
    '春季户外鞋怎么挑：看底、看帮、看重量',
    '使用技巧',
    'outdoor',
    73,
    887,
    '碎石路选硬底，土路选深齿，城市通勤则以轻为先。',
  ],
  [
    '母婴用品抽检结果公布，平台商品全部合格',
    '平台公告',
    'baby',
    98,
    2760,
    '本次抽检覆盖奶瓶、玩具和洗护三类共四十六批次。',
  ],
  [
    '酒店布草多久换一次？成本与体验的平衡',
    '采购指南',
    'home',
    121,
    1333,
    '按洗涤次数而不是按月份更换，能省下近三成的费用。',
  ],
  ['办公室下午茶的新选择：少糖坚果', '行业动态', 'snack', 150, 702, '独立小包装更受欢迎，浪费也更少。'],
  [
    '清洁用品大包装更划算吗',
    '使用技巧',
    'clean',
    176,
    1208,
    '算上分装瓶和运费，二十人以上的团队适合大桶装。',
  ],
];

/** The newest first. */
export const news = () =>
  lines.map(([title, columnName, poster, hoursAgo, readCount, text], index) => ({
    id: 601 + index,
    title,
    columnName,
    imageUrl: `/pictures/news/${poster}.svg`,
    createTime: Date.now() - hoursAgo * HOUR,
    readCount,
    collectCount: Math.round(readCount / 40),
    digest: text,
    content: `<p>${text}</p><p><img src="/pictures/head/${poster}.svg"></p><p>更多内容可在商城首页的资讯栏目查看。</p>`,
  }));
