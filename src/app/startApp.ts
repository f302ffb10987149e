import {autorun} from 'mobx';
import {followLogins} from '@/platform/otherTabs';
import {hearScrollingOnScreen} from '@/platform/scrolling';
import {drawTextAsOnPhones} from '@/platform/textLook';
import {whenReady} from '@/services/navigation';
import {rootStore} from '@/stores';
import {prepare} from './bootstrap';
import {connectServices} from './connectServices';
import {addDeveloperCommands} from './developerCommands';
import {preloadMainTabs} from './mainTabs';
import {afterConsent, beforeConsent} from './pages';
import type {Shell} from './RootNavigator';
import {StartPicture} from './SplashView/StartPicture';
import {startPhoneServices} from './startPhoneServices';

// Here and not at the entry: the splash page neither scrolls nor has a field.
drawTextAsOnPhones();
hearScrollingOnScreen();

/** Starts what stands behind the first page, and has all pages drawn. Gives the function that ends it. */
export function startApp(draw: (shell: Shell) => void) {
  connectServices();
  whenReady(addDeveloperCommands);
  const {privacyStore, userStore} = rootStore;
  const endings = [startPhoneServices(), followLogins(userStore.isOtherAccount)];
  const drawPages = () => {
    // While the splash page shows, the main tabs are made ready.
    if (privacyStore.isAgree) preloadMainTabs(rootStore).catch(() => undefined);
    draw({pages: privacyStore.isAgree ? afterConsent : beforeConsent, afterSplash: StartPicture});
  };
  prepare(rootStore).then(() => endings.push(autorun(drawPages)));

  return () => {
    for (const end of endings) end();
  };
}
