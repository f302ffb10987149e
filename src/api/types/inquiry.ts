import type {PlainRecord} from '../endpoint';
import type {CommodityLogistics, CommoditySource} from './commodity';
import type {Digits, Milliseconds, Paging} from './common';
import type {WorkflowRecord, WorkflowStep} from './workflow';

/** Narrows a worklist of requests for quotation, of quotations or of purchase orders. */
export type WorklistQuery = Paging & {
  keyword?: string;
  externalState?: Digits;
  interiorState?: Digits;
  startDocumentsTime?: Milliseconds;
  endDocumentsTime?: Milliseconds;
};

/** Passes or rejects a document; a rejection says why. */
export type Decision = {id: number; state: 1} | {id: number; state: 0; cause: string};

/** A request for quotation or a quotation, as a row of a worklist. */
export type InquiryRow = {
  id: number;
  details: string;
  /** When quotations are due. */
  quotationAsTime: Milliseconds;
  deliveryTime?: Milliseconds;
  memberName: string;
  offerMemberName?: string;
  imgUrl?: string;
  /** 1 request to submit, 2 quotation to submit, 3 quotation to confirm, 4 passed, 5 not passed. */
  externalState: number;
  externalStateName?: string;
  /** 1 to submit for audit, 2 first audit, 3 second audit, 4 to submit, 5 passed, 6 not passed. */
  interiorState: number;
  interiorStateName?: string;
};

/** What both sides agree on beside the goods. */
export type InquiryTerms = {
  offer: string;
  paymentType: string;
  taxes: string;
  logistics: string;
  packRequire: string;
  otherRequire: string;
};

export type InquiryProduct = CommoditySource & {
  id?: number;
  commodityId: number;
  /** The SKU. */
  productId: number;
  productName: string;
  category?: string;
  brand?: string;
  unit: string;
  imgUrl?: string;
  purchaseCount: number;
  price?: number;
  money?: number;
  minOrder?: number;
  stockCount?: number;
  taxRate?: number;
  logistics?: CommodityLogistics;
  memberId: number;
  memberName?: string;
  memberRoleId: number;
  upperCommoditySkuId?: number;
  isCrossBorder?: boolean;
};

type Enclosure = {name: string; url: string};

/** A request for quotation, as the buyer writes it. */
export type InquiryForm = InquiryTerms & {
  id?: number;
  details: string;
  fullAddress: string;
  fullAddressId: number | '';
  deliveryTime: Milliseconds | '';
  quotationAsTime: Milliseconds | '';
  voucherTime: Milliseconds | '';
  inquiryListProductRequests: InquiryProduct[];
  enclosureUrls: Enclosure[];
};

/** The supplier that a new request is sent to. */
export type InquirySupplier = {
  memberName: string;
  memberId: number;
  memberRoleId: number;
  memberRoleName: string;
};

export type InquiryRecord = InquiryTerms &
  Omit<InquiryRow, 'imgUrl'> & {
    inquiryListNo: string;
    voucherTime: Milliseconds;
    fullAddress: string;
    fullAddressId: number;
    inquiryListProductRequests: InquiryProduct[];
    enclosureUrls: Enclosure[];
    externalInquiryListStateResponses: WorkflowStep[];
    interiorRequisitionFormStateResponses: WorkflowStep[];
    externalInquiryListLogResponses: WorkflowRecord[];
    interiorInquiryListLogResponses: WorkflowRecord[];
  };

export type QuotationRecord = InquiryTerms &
  Omit<InquiryRow, 'imgUrl'> & {
    quotationNo: string;
    /** The request that the quotation answers. */
    inquiryListId: number;
    inquiryListNo: string;
    supplyMembersName: string;
    voucherTime: Milliseconds;
    fullAddress: string;
    products: InquiryProduct[];
    enclosureUrls: Enclosure[];
    externalQuotationStateResponses: WorkflowStep[];
    interiorQuotationStateResponses: WorkflowStep[];
    externalRequisitionFormResponses: WorkflowRecord[];
    interiorQuotationLogResponses: WorkflowRecord[];
  };

/** A quotation with what a purchase order is made from. */
export type QuotationForOrder = PlainRecord & {
  details: string;
  quotationNo: string;
  memberName: string;
  supplyMembersName: string;
  supplyMembersId: number;
  supplyMembersRoleId: number;
  orderModel: number;
  pageRequire?: string;
  restsRequire?: string;
  deliveryTime?: Milliseconds;
  products: (InquiryProduct & {id: number; deliveryType: number})[];
};
