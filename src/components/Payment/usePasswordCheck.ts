import {PublicApi} from '@/api';
import {Dialog} from '@/components/Dialog';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import type {Onward} from '@/services/useSubmit';

/** Leads on who has a pay password; who lacks one is told so, and can set it. For the end of a `useSubmit`. */
export function usePasswordCheck() {
  const navigation = usePageNavigation();
  return async function withPassword(goOn: () => unknown): Promise<Onward> {
    const {code, data} = await PublicApi.getMemberMobileSecurityGet();
    // A refusal has been told as that of any reading call.
    if (code !== CODE_SUCCESS) return;
    if (data?.hasPayPassword) return goOn;
    return () =>
      Dialog.info({
        title: '',
        content: formatMessage({id: 'payOrder.un-pass'}),
        onOk: () => navigation.navigate('Paycode'),
      });
  };
}
