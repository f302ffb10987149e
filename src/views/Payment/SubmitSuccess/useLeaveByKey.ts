import {CommonActions} from '@react-navigation/native';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {usePageNavigation} from '@/services/navigation';

const ENDED = ['PayWebView', 'SubmitSuccess'];

/** The phone's back key leads out of the payment, and out of the page that the order began on. */
export function useLeaveByKey() {
  const navigation = usePageNavigation();
  useBackKey(() =>
    navigation.dispatch(state => {
      const left = state.routes.filter(({name}) => !ENDED.includes(name));
      const routes = left.length > 1 ? left.slice(0, -1) : left;
      return routes.length
        ? CommonActions.reset({...state, routes, index: routes.length - 1} as never)
        : CommonActions.navigate('BottomNavigation');
    }),
  );
}
