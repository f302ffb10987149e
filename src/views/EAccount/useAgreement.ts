import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {refusalOf} from '@/services/request';
import {useSave} from '@/services/useSave';

/** Opens the agreement with the payment provider: the signed one by its number, else the page that signs it. */
export function useAgreement() {
  const navigation = usePageNavigation();
  const [open] = useSave(
    async (contractNo: string | undefined) => {
      const ask = contractNo
        ? PublicApi.postPayAllInPaySignContractQuery
        : PublicApi.postPayAllInPaySignContract;
      const reply = await ask({jumpPageType: 1});
      // Without an address there is nothing to open.
      return reply.data ? reply : {...reply, code: 0, message: refusalOf(reply)};
    },
    {looksUp: true, next: url => navigation.navigate('WebViewInfo', {url})},
  );
  return open;
}
