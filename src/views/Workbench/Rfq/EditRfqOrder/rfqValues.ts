import type {InquiryForm, InquiryRecord, InquirySupplier, InquiryTerms} from '@/api/types/inquiry';
import {createImageInstance, type UploadItem} from '@/components/Upload';
import type {RfqLine} from '../routes';

/** What a request is begun with: a stored one, or the draft that a goods page has left. */
export type RfqSource = Partial<InquiryRecord & InquirySupplier> & {inquiryListProductRequests?: RfqLine[]};

/** The request as the page holds it while it is being written. */
export type RfqValues = {
  details: string;
  fullAddress: string;
  fullAddressId: number | '';
  deliveryTime: number | null;
  quotationAsTime: number | null;
  lines: RfqLine[];
  terms: InquiryTerms;
  enclosures: UploadItem[];
};

export const termsOf = (source: Partial<InquiryTerms>): InquiryTerms => ({
  offer: source.offer ?? '',
  paymentType: source.paymentType ?? '',
  taxes: source.taxes ?? '',
  logistics: source.logistics ?? '',
  packRequire: source.packRequire ?? '',
  otherRequire: source.otherRequire ?? '',
});

export const valuesOf = (source: RfqSource): RfqValues => ({
  details: source.details ?? '',
  fullAddress: source.fullAddress ?? '',
  fullAddressId: source.fullAddressId ?? '',
  deliveryTime: source.deliveryTime || null,
  quotationAsTime: source.quotationAsTime || null,
  lines: source.inquiryListProductRequests ?? [],
  terms: termsOf(source),
  enclosures: (source.enclosureUrls ?? [])
    .filter(({url}) => url)
    .map(({url, name}) => createImageInstance(url, {status: 'done', ...(name && {fileName: name})})),
});

export const chosenLines = (lines: RfqLine[]) => lines.filter(({isDeleted}) => !isDeleted);

/** The request as the gateway takes it: without goods that were unticked, and pictures that it has never got. */
export function rfqBody(values: RfqValues, {id, voucherTime}: RfqSource): InquiryForm {
  const {lines, terms, enclosures, deliveryTime, quotationAsTime, ...texts} = values;
  return {
    id,
    ...texts,
    deliveryTime: deliveryTime ?? '',
    quotationAsTime: quotationAsTime ?? '',
    voucherTime: voucherTime ?? '',
    inquiryListProductRequests: chosenLines(lines).map(
      ({isDeleted: _isDeleted, minOrder: _minOrder, ...line}) => line,
    ),
    enclosureUrls: enclosures
      .filter(({status}) => status === 'done')
      .map(({fileName, uri}) => ({name: fileName, url: uri})),
    ...terms,
  };
}
