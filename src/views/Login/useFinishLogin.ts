import {CommonActions} from '@react-navigation/native';
import type {LoginResult} from '@/api/types/member';
import {Toast} from '@/components/kit';
import {type Redirect, useAnywhereNavigation} from '@/services/navigation';
import {setAsyncStorage, TOKEN} from '@/services/storage';
import {usePushTag} from '@/services/usePushTag';
import {type StackEntry, useStackReset} from '@/services/useStackReset';
import {useStores} from '@/stores';
import {isChannel} from '@/stores/shopTypes';
import {LOGIN_PAGES, pageToAdd, type StackState} from './pageToAdd';
import {useHandleChannel} from './useHandleChannel';

const MAIN_TABS: StackEntry = {name: 'BottomNavigation'};

/** What follows when the gateway has accepted a login: the app keeps it, and the buyer is back where he was. */
export function useFinishLogin(redirect: Redirect | undefined) {
  const {userStore} = useStores();
  const navigation = useAnywhereNavigation();
  const {setTagByPushId} = usePushTag();
  const {resetRoute} = useStackReset({anywhere: true});
  const handleChannel = useHandleChannel();

  const stack = () => navigation.getState() as StackState;

  /** The pages beneath load again as soon as the user changes, and need the new token for it. */
  async function keepToken({token}: LoginResult) {
    const failure = await setAsyncStorage(TOKEN, token);
    if (!failure) return;
    Toast.show(failure);
    throw failure;
  }

  /** Nobody waits for the push service, and its failure stops no login. */
  function bindPush({memberRoleId: roleId, memberId, userId}: LoginResult) {
    setTagByPushId({roleId, memberId, userId}).catch(error => console.warn(error));
  }

  async function leave(toNext: () => void) {
    const {shopAndSite} = userStore;
    if (shopAndSite && isChannel(shopAndSite.shopType)) {
      await handleChannel({siteInfo: shopAndSite});
      return;
    }
    // Who has gone elsewhere while the gateway answered stays there.
    const isStillHere = stack().routes.some(({name}) => LOGIN_PAGES.includes(name));
    if (isStillHere) toNext();
  }

  /** Pages of another user, whose login has run out, show what is his. Gives the way back that is left. */
  function closePagesOfOther(user: LoginResult): Redirect | undefined {
    const theirs = userStore.pagesOfOther(user);
    const open = navigation.getState().routes;
    const routes = open.filter(
      ({key, name}) => name === MAIN_TABS.name || LOGIN_PAGES.includes(name) || !theirs.includes(key),
    );
    if (routes.length === open.length) return redirect;
    const left = routes.length ? routes : [MAIN_TABS];
    navigation.dispatch(state =>
      CommonActions.reset({...state, routes: left, index: left.length - 1} as never),
    );
    return undefined;
  }

  async function finishLogin(user: LoginResult) {
    await keepToken(user);
    // The main tabs follow the user by themselves.
    const wayBack = closePagesOfOther(user);
    await userStore.setUserInfo(user);
    bindPush(user);
    const blackList = ['Login', 'ShopAndSite', 'ShopAndSiteList'] as const;
    if (user.roles?.length > 1) {
      resetRoute({blackList, addList: [{name: 'Role', params: {redirect: wayBack, roles: user.roles}}]});
      return;
    }
    await leave(() => resetRoute({blackList, addList: pageToAdd(stack(), wayBack)}));
  }

  async function finishRoleChoice(user: LoginResult) {
    await keepToken(user);
    bindPush(user);
    await userStore.setUserInfo(user);
    await leave(() => {
      const isAskedFor = Boolean(redirect?.name && userStore.shopAndSite);
      const beneath = stack().routes.filter(route => route.name !== 'Role');
      const isOnTabs = beneath.at(-1)?.name === MAIN_TABS.name;
      const mainTabs = isOnTabs ? [] : [MAIN_TABS];
      resetRoute({blackList: ['Role'], addList: isAskedFor ? pageToAdd(stack(), redirect) : mainTabs});
    });
  }

  return {finishLogin, finishRoleChoice};
}
