import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {useSigner} from './useSigner';

jest.mock('@/api', () => ({PublicApi: {getOrderMobileSignatureAuthState: jest.fn()}}));

test.each([
  ['given, where nothing is said against the member', {code: 1000, data: {}}, 'given'],
  ['none, where he has not applied', {code: 1000, data: {state: 1}}, 'none'],
  ['not known from an empty reply', {code: 1000, data: null}, 'unknown'],
  ['not known from a refusal', {code: 1001, data: {}}, 'unknown'],
])('the certification for contracts is %s', async (_, reply, certification) => {
  jest.mocked(PublicApi.getOrderMobileSignatureAuthState).mockResolvedValue({message: '', ...reply});
  const {result} = renderHook(useSigner);
  await act(async () => {});
  expect(result.current.certification).toBe(certification);
});
