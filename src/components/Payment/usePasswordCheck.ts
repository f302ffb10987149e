import {PublicApi} from '@/api';
import {Dialog} from '@/components/Dialog';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';

/** Tells whether the member has a pay password. Who lacks one is told so, and can set it. */
export function usePasswordCheck() {
  const navigation = usePageNavigation();
  return async function hasPassword(): Promise<boolean> {
    // A refusal has been told as that of any reading call.
    const {code, data} = await PublicApi.getMemberMobileSecurityGet();
    if (code !== CODE_SUCCESS) return false;
    if (data?.hasPayPassword) return true;
    Dialog.info({
      title: '',
      content: formatMessage({id: 'payOrder.un-pass'}),
      onOk: () => navigation.navigate('Paycode'),
    });
    return false;
  };
}
