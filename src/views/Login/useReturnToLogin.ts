import {CommonActions} from '@react-navigation/native';
import {useCallback} from 'react';
import {usePageNavigation} from '@/services/navigation';

/** Leads from a page above the login back to it. Its forms are empty, and it still knows which page asked for it. */
export function useReturnToLogin() {
  const navigation = usePageNavigation();
  return useCallback(() => {
    navigation.dispatch(state => {
      const {routes} = state;
      const position = routes.findLastIndex(({name}) => name === 'Login');
      const beneath = position < 0 ? routes : routes.slice(0, position);
      const login = {name: 'Login', params: routes[position]?.params};
      return CommonActions.reset({...state, routes: [...beneath, login], index: beneath.length} as never);
    });
  }, [navigation]);
}
