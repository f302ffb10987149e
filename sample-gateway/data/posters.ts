/** A headline with a line under it, the goods shown beside it, and the colours of its ground. */
export type Poster = {title: string; line: string; kinds: string[]; colors: [string, string]};

const poster = (title: string, line: string, kinds: string, ...colors: [string, string]): Poster => ({
  title,
  line,
  kinds: kinds.split(' '),
  colors,
});

/** Every poster can be asked for as a banner, a tile, the head of a page, or a whole screen. */
export const posters: Record<string, Poster> = {
  start: poster('好货直达', '企业与家庭的一站式商城', 'backpack drill tea', '#2CC9AB', '#007D6A'),
  guide1: poster('一站采购', '办公、劳保、工具，一张单子配齐', 'folder helmet toolbox', '#4C8DF6', '#2447A8'),
  guide2: poster('优选好物', '两百多种好物，价格看得见', 'headphones cup shoe', '#FF8B6A', '#D1413F'),
  guide3: poster('放心售后', '七天无忧退换，工程师上门维修', 'vacuum phone lamp', '#8F7BF0', '#4B3AA6'),
  office: poster('办公焕新季', '满500减60，当天发货', 'laptop chair notebook', '#3F8CF4', '#1F55C0'),
  tools: poster('工具节', '电动工具低至七折', 'drill toolbox helmet', '#FFB03A', '#E0701B'),
  tea: poster('明前春茶上市', '高山头采，产地直发', 'tea cup honey', '#49B477', '#1B7A4C'),
  home: poster('住成喜欢的样子', '家居家纺第二件半价', 'lamp bedding cup', '#E9A078', '#B85F43'),
  digital: poster('数码狂欢周', '新品直降300元', 'phone headphones speaker', '#7C6BF2', '#4130A8'),
  appliance: poster('厨房小家电', '开学季，一键搞定三餐', 'kettle cooker coffee', '#35B8D6', '#13789D'),
  safety: poster('安全生产月', '劳保用品批量立减', 'helmet gloves extinguisher', '#FF8A5C', '#D23F2E'),
  baby: poster('宝贝成长季', '母婴玩具满200减30', 'bear blocks bottle', '#F79BB6', '#D4577F'),
  snack: poster('办公室零食铺', '下午茶一箱到家', 'beans rice nuts', '#F6A93B', '#C9681C'),
  clean: poster('焕洁一新', '清洁用品整箱更划算', 'detergent pump tissue', '#41C3BD', '#12857F'),
  outdoor: poster('去山里走走', '户外鞋服全场八折', 'backpack shoe jacket', '#62A858', '#2D6B3C'),
  points: poster('积分当钱花', '好礼每周上新', 'cup speaker bear', '#FFC13D', '#EA8415'),
  signature: poster('电子签章', '合同在线签署，安全又省心', 'notebook pen folder', '#5B93FF', '#2A5BD0'),
  channel: poster('渠道专供', '代理价直供，一件也发', 'speaker fan kettle', '#2FB8A0', '#0B6F72'),
};
