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
  ['五金工具保养三步走，寿命翻一倍', '使用技巧', 'tools', 190, 1120, '擦净、上油、归位，每周十分钟就够了。'],
  ['茶饮定制成为企业礼品新宠', '行业动态', 'tea', 205, 945, '小批量印制公司标识的茶礼，起订量已降到五十份。'],
  [
    '平台新增电子合同，签约不用再寄快递',
    '平台公告',
    'office',
    220,
    3380,
    '采购商与供应商在线盖章，当天即可生效。',
  ],
  [
    '增值税专票升级：收票信息怎么填',
    '政策解读',
    'channel',
    236,
    4210,
    '名称和税号必须与营业执照一致，银行信息可以留空。',
  ],
  ['三月小家电均价回落百分之四', '行情', 'appliance', 251, 1630, '铜和塑料粒子价格走低，预计四月还会持平。'],
  [
    '手冲咖啡角怎么搭？两千元预算清单',
    '采购指南',
    'home',
    270,
    2055,
    '磨豆机占一半预算，其余选耐用的基础款即可。',
  ],
  ['防滑鞋的等级怎么看', '使用技巧', 'safety', 288, 790, '认准鞋舌内的标识，油污地面要选最高一级。'],
  ['跨境母婴用品备案要求有变', '政策解读', 'baby', 300, 1875, '新批次须附中文说明，老批次可以售完为止。'],
  ['坚果原料到港量增加，零食价格趋稳', '行情', 'snack', 322, 668, '腰果和巴旦木同比下降约一成。'],
  [
    '仓储搬迁通知：华南仓暂停发货两天',
    '平台公告',
    'outdoor',
    340,
    2980,
    '期间的订单由华东仓代发，时效延长一天。',
  ],
  [
    '会议室显示设备选投影还是大屏',
    '采购指南',
    'digital',
    365,
    1490,
    '十五人以内选大屏更省心，阶梯教室仍适合投影。',
  ],
  ['补贴政策落地，中小企业采购可享立减', '政策解读', 'start', 390, 5630, '完成企业认证后，结算时自动抵扣。'],
  ['清洁机器人进写字楼，保洁成本降三成', '行业动态', 'clean', 410, 1322, '夜间作业避开人流，耗材按月配送。'],
  ['棉花期货连跌，家纺厂让利备货', '行情', 'home', 438, 815, '四件套出厂价普遍下调，适合酒店集中补货。'],
  ['打印纸受潮怎么办', '使用技巧', 'office', 460, 540, '整包平放、不开封，南方梅雨季加一层防潮袋。'],
  ['年中大促报名开始', '平台公告', 'points', 481, 1999, '供应商可在后台提交活动商品，名额先到先得。'],
];

/** Taken off, and still named in lists. */
const TAKEN_OFF = 608;
/** Still in the lists, but nobody can read it any more. */
export const DELETED_NEWS = 610;

/** What editors paste from their word processors, with a picture that is gone. */
const PASTED = `<div class="MsoNormal" style="margin:0;mso-pagination:none"><font color="#d2502d" size="5"><b>先说结论</b></font><o:p></o:p></div>
<p style="font-size:15px;text-indent:2em">在保质期内的安全帽<span style="background-color:#fff3c4">可以继续使用</span>，新采购的须符合新国标。</p>
<table><tr><th>项目</th><th>旧国标</th><th>新国标</th></tr><tr><td>冲击吸收</td><td>4900 N</td><td>4400 N</td></tr></table>
<ul><li>帽壳有裂纹的立即更换<li>帽衬每半年检查一次</ul>
<p><a href="https://www.velmora.example/standards/2811"><img src="/pictures/banner/safety.svg"></a></p>
<img src="/pictures/head/gone.svg"><script>document.title = '广告'</script>
<p>完整条文见<a href="https://www.velmora.example/standards/2811">标准全文</a>，或<a href="javascript:alert(1)">点此领取</a>。</p>`;

const pageOf = (id: number, poster: string) =>
  id === 602
    ? PASTED
    : `<p>供稿人走访了十多家采购单位，把他们的做法整理在这里。</p><p><img src="/pictures/head/${poster}.svg"></p><p>采购前建议先确认预算、交期和售后，再让两到三家供应商报价。金额较大的订单可以申请样品，验收合格后分批付款。</p><p>更多内容可在商城首页的资讯栏目查看。</p>`;

export const newsColumns = [...new Set(lines.map(([, column]) => column))].map((name, index) => ({
  id: 651 + index,
  name,
}));

/** Three levels; the news belong to the third. */
const CATEGORY_TREE: Record<string, Record<string, string[]>> = {
  企业采购: {办公: ['文具耗材', '办公设备', '会议室'], 福利: ['节日礼品', '下午茶', '员工体检']},
  工业安全: {劳保: ['头部防护', '手足防护'], 工具: ['电动工具', '手动工具', '保养维修']},
  家居生活: {家电: ['厨房电器', '生活电器', '影音数码'], 家纺: ['酒店布草', '床品']},
  政策行情: {政策: ['财税发票', '行业标准', '补贴'], 行情: ['原材料', '农产品']},
};

let nextId = 661;
const numbered = (name: string) => ({id: nextId++, name});

export const newsCategories = Object.entries(CATEGORY_TREE).map(([name, groups]) => {
  const list = Object.entries(groups).map(([group, names]) => ({name: group, list: names.map(numbered)}));
  return {...numbered(name), list, recommendList: list.flatMap(group => group.list.slice(0, 1))};
});

const lastCategories = newsCategories.flatMap(({list}) => list.flatMap(group => group.list));

/** The newest first. */
export const news = () =>
  lines.map(([title, columnName, poster, hoursAgo, readCount, text], index) => ({
    id: 601 + index,
    title,
    columnName,
    columnId: newsColumns.find(({name}) => name === columnName)!.id,
    categoryId: lastCategories[index % lastCategories.length].id,
    /** Where the operator shows it off: 2 and 3 at the head of a page, 4 among the recommended ones. */
    label: index < 5 ? 2 + (index % 2) : index % 3 === 0 ? 4 : 0,
    // Some come without a picture.
    imageUrl: index % 9 === 7 ? '' : `/pictures/news/${poster}.svg`,
    createTime: Date.now() - hoursAgo * HOUR,
    readCount,
    collectCount: Math.round(readCount / 40),
    status: 601 + index === TAKEN_OFF ? 3 : 2,
    digest: text,
    content: pageOf(601 + index, poster),
  }));

export type News = ReturnType<typeof news>[number];
