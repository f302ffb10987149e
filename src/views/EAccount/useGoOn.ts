import {CommonActions} from '@react-navigation/native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {eAccountPage} from '@/services/eAccount';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';

/** Leads on after a step: to the page of the step that the e-account's record names by now. */
export function useGoOn() {
  const navigation = usePageNavigation();
  return async () => {
    const {code, message, data} = await PublicApi.postPayAllInPayGetMemberInfo();
    if (code !== CODE_SUCCESS || !data) {
      if (navigation.isFocused()) Toast.show(message || formatMessage({id: 'common.saveRefused'}));
      return;
    }
    const {name, params} = eAccountPage(data, true);
    navigation.dispatch(CommonActions.navigate(name, params, {pop: true}));
  };
}
