import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {useStores} from '@/stores';
import {isEnterprise} from './eAccount';
import {usePageNavigation} from './navigation';
import {forgetRemittance} from './remittance';
import {CODE_SUCCESS} from './request';
import {formatMessage} from './text';
import {useSave} from './useSave';
import {useSubmit} from './useSubmit';

const NO_APPLICATION = 0;

/**
 * The way into the certification that electronic contracts need. `certify` begins an application, or shows the one on
 * record; `applyAgain` begins another in any case. Enterprises and persons have forms of their own.
 */
export function useCertification() {
  const navigation = usePageNavigation();
  const {userStore} = useStores();

  const next = (started: {signatureAuthLogId: number} | null) => {
    if (!started) return Toast.show(formatMessage({id: 'common.saveRefused'}));
    // Whatever an older application waits for counts no more.
    forgetRemittance();
    const {signatureAuthLogId} = started;
    const user = userStore.userInfo;
    if (user && isEnterprise(user)) {
      const {memberId, memberRoleId} = user;
      navigation.navigate('Application', {signatureAuthLogId, memberId, roleId: memberRoleId});
    } else navigation.navigate('PersonApplication', {signatureAuthLogId});
  };

  const [applyAgain, isApplying] = useSave(() => PublicApi.postOrderMobileSignatureAuthApply(), {next});
  const [certify, isCertifying] = useSubmit(async () => {
    const {code, data} = await PublicApi.getOrderSignatureAuthAuthState();
    // The request layer has told why.
    if (code !== CODE_SUCCESS) return;
    if (data?.state === NO_APPLICATION) return applyAgain;
    if (data) return () => navigation.navigate('ApplicationDetail');
  });

  return {certify, applyAgain, isBusy: isCertifying || isApplying};
}
