import {useBackKey} from '@/components/Overlay/useBackKey';
import {usePageNavigation} from '@/services/navigation';

/** The page beneath may need the login that the buyer doesn't want: the phone's back key leads to the main tabs. */
export function useBackToTabs() {
  const navigation = usePageNavigation();
  useBackKey(() => navigation.navigate('BottomNavigation'));
}
