import type {BusinessDetail} from '@/api/types/member';
import type {SignatureCompany} from '@/api/types/signature';

/** What a manager types. */
export type ManagerEntry = {transactorName: string; transactorIdNumber: string};

/** The company as the signature service takes it. A manager stands in the legal representative's place. */
export function companyRecord(details: BusinessDetail, manager?: ManagerEntry) {
  const company: SignatureCompany = {
    orgName: details.name ?? '',
    orgCode: details.unifiedCreditCode ?? '',
    legalRepName: manager ? manager.transactorName : (details.legalPersonName ?? ''),
    legalRepIdNo: manager ? manager.transactorIdNumber : (details.legalPersonIdentityCard ?? ''),
  };
  return {...company, legalRepMobile: details.legalPersonPhone ?? ''};
}
