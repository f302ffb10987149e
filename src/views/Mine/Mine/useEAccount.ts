import {CommonActions} from '@react-navigation/native';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo} from '@/api/types/account';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {eAccountPage, isEnterprise} from '@/services/eAccount';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';

/** Opens the member's e-account, or the page where its opening goes on. Whoever has none gets one first. */
export function useEAccount() {
  const navigation = usePageNavigation();
  const {userStore} = useStores();

  async function open() {
    const user = userStore.userInfo;
    if (!user) return;
    const {code, message, data} = await PublicApi.postPayAllInPayGetMemberInfo();
    if (code !== CODE_SUCCESS) {
      Toast.show(message);
      return;
    }
    let record: Partial<EAccountMemberInfo> = data ?? {};
    if (!record.bizUserId) {
      const created = await PublicApi.postPayAllInPayCreateMember();
      if (created.code !== CODE_SUCCESS) {
        Toast.show(created.message);
        return;
      }
      record = {phone: record.phone, step: 0};
    }
    const {name, params} = eAccountPage(record, isEnterprise(user));
    navigation.dispatch(CommonActions.navigate(name, params));
  }

  const [submit] = useSubmit(() => LoadingOverlay.during(open()));
  return submit;
}
