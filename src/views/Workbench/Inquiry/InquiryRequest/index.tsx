import {PublicApi} from '@/api';
import type {InquiryRecord} from '@/api/types/inquiry';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {Enclosures, GoodsSection, type Section, Sections} from '../../document';
import {type Step, StepButtons} from '../../quotes/StepButtons';
import {InquiryFrame} from '../InquiryFrame';
import {orNone} from '../orNone';
import type {InquiryParams, RequestRejection} from '../routes';

/** What can be done with a request in each mode of the page. */
const STEPS: Record<RequestRejection | 'SUBMIT', Step> = {
  ONE: {
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReview(decision),
    refusal: 'workbench.reject',
  },
  TWO: {
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReviewTwo(decision),
    refusal: 'workbench.reject',
  },
  SUBMIT: {
    label: 'workbench.tijiao',
    send: decision => PublicApi.postTransactionMobileInquirySubmit(decision),
  },
};

const BASIC: Section<InquiryRecord> = {
  title: 'workbench.jibenxinxi',
  rows: [
    ['workbench.xunjiadanhao', 'inquiryListNo'],
    ['workbench.xuqiuzhaiyao', 'details'],
    ['workbench.beixunjiahuiyuan', 'memberName'],
  ],
};

const TERMS: Section<InquiryRecord>[] = [
  {
    title: 'workbench.jiaoyitiaojian',
    rows: [
      ['workbench.jiaofushijian', 'deliveryTime', 'date'],
      ['workbench.jiaofudizhi', 'fullAddress'],
      ['workbench.baojiajiezhishi', 'quotationAsTime', 'date'],
    ],
  },
  {
    title: 'workbench.qitashuoming',
    rows: [
      ['workbench.baojiayaoqiu', orNone('offer')],
      ['workbench.fukuanfangshi', orNone('paymentType')],
      ['workbench.shuifeiyaoqiu', orNone('taxes')],
      ['workbench.wuliuyaoqiu', orNone('logistics')],
      ['workbench.baozhuangyaoqiu', orNone('packRequire')],
      ['workbench.qitayaoqiu', orNone('otherRequire')],
    ],
  },
];

/** A request for quotation, to read or to take to its next step. */
export default function InquiryRequest({route}: PageProps<InquiryParams, 'InquiryDetailLayout'>) {
  const {id, PAGE, refresh} = route.params;
  const navigation = usePageNavigation();
  const request = useLoaded(() => PublicApi.getTransactionMobileInquiryListDetails({id}), [id], {
    refreshOnReturn: true,
  });
  const refuse = () =>
    PAGE !== 'PREVIEW' && PAGE !== 'SUBMIT' && navigation.navigate('AuditLayout', {id, PAGE, refresh});
  return (
    <InquiryFrame of={request}>
      {loaded => ({
        number: loaded.inquiryListNo,
        openStatus: () => navigation.navigate('StatusLayout', {dataSoucre: loaded}),
        cards: (
          <>
            <Sections of={loaded} sections={[BASIC]} />
            <GoodsSection
              withPictures
              title={formatMessage({id: 'workbench.xunjiashangpin'})}
              goods={loaded.inquiryListProductRequests}
            />
            <Sections of={loaded} sections={TERMS} />
            <Enclosures title={formatMessage({id: 'workbench.fujian'})} enclosures={loaded.enclosureUrls} />
          </>
        ),
        foot: PAGE !== 'PREVIEW' && (
          <StepButtons
            step={STEPS[PAGE]}
            document={loaded}
            id={id}
            refresh={refresh}
            recheck={request.reload}
            refuse={refuse}
          />
        ),
      })}
    </InquiryFrame>
  );
}
