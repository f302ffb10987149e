import type {QuotationRecord} from '@/api/types/inquiry';
import {formatMessage} from '@/services/text';
import {Enclosures, type Section, Sections} from '../document';
import {RequestLink} from '../quotes/RequestLink';

const requestLink = (quotation: QuotationRecord) =>
  Boolean(quotation.inquiryListId) && (
    <RequestLink
      quotation={quotation}
      open={(navigation, id) => navigation.navigate('QuoteInquireRFQDetail', {id})}
    />
  );

const sectionsOf = (isPreview = false): Section<QuotationRecord>[] => [
  {
    title: 'workbench.jibenxinxi',
    rows: [
      ['workbench.bj_dh', 'quotationNo', 'copied'],
      ['workbench.bj_dyxjdh', isPreview ? requestLink : 'inquiryListNo'],
      ['workbench.bj_hy', 'memberName'],
      ['workbench.bj_dzy', 'details'],
      ['workbench.bj_jzsj', 'quotationAsTime', 'time'],
      ['workbench.bj_djsj', 'voucherTime', 'time'],
    ],
  },
  {
    title: 'workbench.bj_jysj',
    rows: [
      ['workbench.bj_jfsj', 'deliveryTime', isPreview ? 'date' : 'time'],
      ['workbench.bj_jfdz', 'fullAddress'],
      ['workbench.bj_jzsj', 'quotationAsTime', isPreview ? 'date' : 'time'],
    ],
  },
  {
    title: 'workbench.bj_other',
    rows: [
      ['workbench.bj_yq', 'offer'],
      ['workbench.bj_fkfs', 'paymentType'],
      ['workbench.bj_sfyq', 'taxes'],
      ['workbench.bj_wlyq', 'logistics'],
      ['workbench.bj_bzyq', 'packRequire'],
      ['workbench.bj_qtyq', 'otherRequire'],
    ],
  },
];

type Props = {
  quotation: QuotationRecord;
  /** Its request can be opened, and delivery and deadline are days. */
  isPreview?: boolean;
};

/** All that is written in a quotation, its goods aside. */
export const QuotationContent = ({quotation, isPreview}: Props) => (
  <>
    <Sections of={quotation} sections={sectionsOf(isPreview)} />
    <Enclosures
      title={formatMessage({id: 'workbench.fujian(xuantian'})}
      enclosures={quotation.enclosureUrls}
    />
  </>
);
