import type {InquiryProduct, InquiryTerms} from '../../src/api/types/inquiry';
import {skuIdOf} from './goods';
import {commodityRecord, type Sku, skuById} from './skus';

/** Goods as a line of a request for quotation. */
export function inquiryLine({id, goods, stockCount}: Sku, purchaseCount: number): InquiryProduct {
  const {brand, customerCategory, minOrder, taxRate, logistics, ...record} = commodityRecord(goods);
  return {
    commodityId: goods.id,
    productId: id,
    productName: goods.name,
    category: customerCategory.name,
    brand: brand.name,
    unit: goods.unitName,
    imgUrl: goods.mainPic,
    purchaseCount,
    minOrder,
    stockCount,
    taxRate,
    logistics,
    memberId: goods.memberId,
    memberName: goods.memberName,
    memberRoleId: goods.memberRoleId,
    isAllArea: record.isAllArea,
    commodityAreaList: record.commodityAreaList,
    isCrossBorder: record.isCrossBorder,
  };
}

const NO_TERMS: InquiryTerms = {
  offer: '',
  paymentType: '',
  taxes: '',
  logistics: '',
  packRequire: '',
  otherRequire: '',
};

const TERMS: InquiryTerms = {
  offer: '含税含运费，报价有效期不少于30天',
  paymentType: '货到验收后30天内电汇',
  taxes: '开具13%增值税专用发票',
  logistics: '送货上门，卸货至指定楼层',
  packRequire: '原厂包装，外箱注明采购单号',
  otherRequire: '提供一年以上质保和安装培训',
};

/** How many steps a document has taken within the company, and why it has gone no further. */
type Way = {taken: number; refusal?: string};

export type Sample = Way & {
  details: string;
  goods: [goodsId: number, count: number][];
  /** Until quotations are due. */
  days: number;
  terms?: InquiryTerms;
  /** How far both answers of the supplier have come. */
  quotations?: [Way, Way];
};

/** The first one has been answered, and one of its quotations accepted. */
const SAMPLES: Sample[] = [
  {
    details: '三楼茶水间咖啡机与电饭煲采购',
    goods: [
      [1012, 4],
      [1010, 2],
    ],
    days: 6,
    terms: TERMS,
    taken: 4,
    quotations: [{taken: 4}, {taken: 3, refusal: '已接受该询价单的另一份报价'}],
  },
  {details: '设计部笔记本更新', goods: [[1050, 6]], days: 9, taken: 0, terms: TERMS},
  {details: '展厅智能手机样机', goods: [[1027, 3]], days: 3, taken: 0},
  {details: '外勤三防笔记本', goods: [[1048, 5]], days: 12, taken: 1, terms: TERMS},
  {details: '市场部轻薄本采购', goods: [[1046, 8]], days: 5, taken: 1},
  {details: '门店自助咖啡机', goods: [[1012, 2]], days: 2, taken: 2},
  {details: '新员工办公电脑，第二季度', goods: [[1047, 20]], days: 15, taken: 2, terms: TERMS},
  {details: '客户礼品手机', goods: [[1026, 30]], days: 8, taken: 3},
  {details: '工程部笔记本续采', goods: [[1048, 2]], days: 1, taken: 3},
  {details: '会议室备用电脑', goods: [[1046, 2]], days: 4, taken: 1, refusal: '会议室本季度不添置设备'},
  {details: '高管手机换新', goods: [[1027, 12]], days: 7, taken: 2, refusal: '超出本年度预算，请减少数量'},
  {
    details: '上海分公司办公电脑',
    goods: [
      [1047, 15],
      [1046, 10],
    ],
    days: 10,
    terms: TERMS,
    taken: 4,
    quotations: [{taken: 0}, {taken: 0}],
  },
  {details: '售后团队工作手机', goods: [[1026, 18]], days: 6, taken: 4, quotations: [{taken: 1}, {taken: 0}]},
  {
    details: '园区咖啡吧设备',
    goods: [[1012, 3]],
    days: 4,
    taken: 4,
    terms: TERMS,
    quotations: [{taken: 1}, {taken: 2}],
  },
  {details: '巡检用三防笔记本', goods: [[1048, 9]], days: 3, taken: 4, quotations: [{taken: 3}, {taken: 2}]},
  {
    details: '视频剪辑工作站',
    goods: [[1050, 4]],
    days: 8,
    taken: 4,
    quotations: [{taken: 3}, {taken: 1, refusal: '交货太晚'}],
  },
];

const DAY = 86_400_000;

export const sampleRequests = () =>
  SAMPLES.map(({details, goods, days, terms = NO_TERMS, ...way}, index) => {
    const products = goods.map(([id, count]) => inquiryLine(skuById(skuIdOf(id))!, count));
    const [{imgUrl = '', memberName = '', memberId, memberRoleId}] = products;
    const quotationAsTime = Date.now() + (days + index / 8) * DAY;
    return {
      ...way,
      form: {
        ...terms,
        details,
        ...{memberName, memberId, memberRoleId, memberRoleName: '供应商'},
        fullAddress: '浙江省杭州市西湖区文三路478号华星时代广场12层',
        fullAddressId: 6501,
        quotationAsTime,
        deliveryTime: quotationAsTime + 20 * DAY,
        voucherTime: '' as const,
        inquiryListProductRequests: products,
        enclosureUrls: terms === TERMS ? [{name: '参考样品.svg', url: imgUrl}] : [],
      },
    };
  });
