import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import {placeText} from '@/services/order/delivery';
import {type ApiReply, successWith} from '@/services/request';
import type {Receiver} from '../OrderForm/draft';

/** The form can do without it: nobody is told that it can't be had. */
const SILENT = {showError: false};

/** Where the request that a quotation answers wanted the goods, if the buyer still has that address. */
export async function agreedReceiver(quotationId: Digits): Promise<ApiReply<Receiver>> {
  const [quotation, addresses] = await Promise.all([
    PublicApi.getTransactionMobileNotarizeEnquiryProductQuotationDetails({id: quotationId}, SILENT),
    PublicApi.getLogisticsMobileReceiverAddressListDefault(undefined, SILENT),
  ]);
  const request = await PublicApi.getTransactionMobileInquiryListDetails(
    {id: quotation.data.inquiryListId},
    SILENT,
  );
  const address = addresses.data.find(({id}) => id === request.data.fullAddressId);
  if (!address) return successWith({});
  const {id, receiverName, phone, isDefault} = address;
  return successWith({id, fullAddress: placeText(address), receiverName, phone, isDefault});
}
