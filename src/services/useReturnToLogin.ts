import {CommonActions} from '@react-navigation/native';
import {useCallback} from 'react';
import {type AppParams, usePageNavigation} from './navigation';

/** Pages that end in a login. */
const WAYS_TO_LOGIN: readonly (keyof AppParams)[] = [
  'Login',
  'Passwordrecovery',
  'CountryCode',
  'Editpassword',
  'Register',
];

/**
 * Leads from a new password or a registration to the login. Its forms are empty, it still knows which page asked for
 * it, and the pages that have led there are gone.
 */
export function useReturnToLogin() {
  const navigation = usePageNavigation();
  return useCallback(() => {
    navigation.dispatch(state => {
      const {routes} = state;
      const beneath = routes.slice(
        0,
        1 + routes.findLastIndex(({name}) => !WAYS_TO_LOGIN.includes(name as keyof AppParams)),
      );
      const asked = routes.findLast(({name}) => name === 'Login');
      const login = {name: 'Login', params: asked?.params};
      return CommonActions.reset({...state, routes: [...beneath, login], index: beneath.length} as never);
    });
  }, [navigation]);
}
