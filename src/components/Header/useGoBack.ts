import {usePageNavigation} from '@/services/navigation';

/**
 * Goes back one page, once: a second tap while the page slides away does not leave the page beneath as well. Then runs
 * what is given.
 */
export function useGoBack(then?: () => void) {
  const navigation = usePageNavigation();
  return () => {
    if (!navigation.isFocused() || !navigation.canGoBack()) return;
    navigation.goBack();
    then?.();
  };
}
