import type {BusinessDetail} from '@/api/types/member';
import {companyRecord} from './company';

test('a manager applies under his own name, and the notice goes to the legal representative', () => {
  const details = {
    ...{name: '杭州云栖商贸有限公司', unifiedCreditCode: '91330100MA27'},
    ...{legalPersonName: '林夏', legalPersonIdentityCard: '330102', legalPersonPhone: '13800138000'},
  } as BusinessDetail;
  const company = {
    ...{orgName: '杭州云栖商贸有限公司', orgCode: '91330100MA27', legalRepMobile: '13800138000'},
  };
  expect(companyRecord(details)).toEqual({...company, legalRepName: '林夏', legalRepIdNo: '330102'});
  expect(companyRecord(details, {transactorName: '周远', transactorIdNumber: '310101'})).toEqual({
    ...company,
    ...{legalRepName: '周远', legalRepIdNo: '310101'},
  });
});
