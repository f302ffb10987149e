import {PublicApi} from '@/api';

/** The endpoint that lists requests in an inner state; one lists all of them. */
export function requestsIn(interiorState?: number) {
  if (interiorState === 2) return PublicApi.getTransactionMobileInquiryToAuditList;
  if (interiorState === 3) return PublicApi.getTransactionMobileInquiryToAuditListTwo;
  if (interiorState === 4) return PublicApi.getTransactionMobileSubmitInquirySheetList;
  return PublicApi.getTransactionMobileInquiryAddList;
}
