import {usePageNavigation} from '@/services/navigation';

/** Goes back one page, once: a second tap while the page slides away does not leave the page beneath as well. */
export function useGoBack() {
  const navigation = usePageNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
