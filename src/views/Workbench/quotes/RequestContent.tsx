import type {InquiryRecord} from '@/api/types/inquiry';
import {formatMessage, type TextId} from '@/services/text';
import {Enclosures, GoodsSection, type Section, Sections} from '../document';

const BASIC: Section<InquiryRecord> = {
  title: 'workbench.jibenxinxi',
  rows: [
    ['workbench.xunjiadanhao', 'inquiryListNo', 'copied'],
    ['workbench.beixunjiahuiyuan', 'memberName'],
    ['workbench.xuqiuzhaiyao', 'details'],
    ['workbench.danjushijian', 'voucherTime', 'time'],
  ],
};

const tradingTerms = (format: 'time' | 'date'): Section<InquiryRecord> => ({
  title: 'workbench.jiaoyitiaojian',
  rows: [
    ['workbench.jiaofushijian', 'deliveryTime', format],
    ['workbench.jiaofudizhi', 'fullAddress'],
    ['workbench.baojiajiezhishi', 'quotationAsTime', format],
  ],
});

const OTHER_TERMS: Section<InquiryRecord> = {
  title: 'workbench.qitatiaojian',
  rows: [
    ['workbench.baojiayaoqiu', 'offer'],
    ['workbench.fukuanfangshi', 'paymentType'],
    ['workbench.shuifeiyaoqiu', 'taxes'],
    ['workbench.wuliuyaoqiu', 'logistics'],
    ['workbench.baozhuangyaoqiu', 'packRequire'],
    ['workbench.qitayaoqiu', 'otherRequire'],
  ],
};

type Props = {
  request: InquiryRecord;
  /** Of the pictures. */
  enclosuresTitle?: TextId;
  /** Delivery and deadline to the second. */
  hasTimes?: boolean;
};

/** All that is written in a request for quotation. */
export function RequestContent({request, enclosuresTitle = 'workbench.fujian', hasTimes}: Props) {
  return (
    <>
      <Sections of={request} sections={[BASIC]} />
      <GoodsSection
        title={formatMessage({id: 'workbench.xunjiashangpin'})}
        goods={request.inquiryListProductRequests}
      />
      <Sections of={request} sections={[tradingTerms(hasTimes ? 'time' : 'date'), OTHER_TERMS]} />
      <Enclosures title={formatMessage({id: enclosuresTitle})} enclosures={request.enclosureUrls} />
    </>
  );
}
