import {autorun} from 'mobx';
import {whenReady} from '@/services/navigation';
import {rootStore} from '@/stores';
import {prepare} from './bootstrap';
import {connectServices} from './connectServices';
import {addDeveloperCommands} from './developerCommands';
import {afterConsent, beforeConsent} from './pages';
import type {Shell} from './RootNavigator';
import {StartPicture} from './SplashView/StartPicture';
import {startPhoneServices} from './startPhoneServices';

/** Starts what stands behind the first page, and has all pages drawn. Gives the function that ends it. */
export function startApp(draw: (shell: Shell) => void) {
  connectServices();
  whenReady(addDeveloperCommands);
  const endings = [startPhoneServices()];

  prepare(rootStore).then(chooseFirstPage => {
    endings.push(
      autorun(() =>
        draw({
          pages: rootStore.privacyStore.isAgree ? afterConsent : beforeConsent,
          afterSplash: StartPicture,
        }),
      ),
    );
    return chooseFirstPage();
  });

  return () => {
    for (const end of endings) end();
  };
}
