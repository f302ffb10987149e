import homeIcon from '@assets/images/default/home_default_icon.png';
import homeSelectedIcon from '@assets/images/default/home_select_icon.png';
import mineIcon from '@assets/images/default/mine_default_icon.png';
import mineSelectedIcon from '@assets/images/default/mine_select_icon.png';
import type {ImageSourcePropType} from 'react-native';
import {Picture} from '@/components/Picture';
import type {Tab} from './tabTables';

const OWN_ICONS: Record<string, [plain: ImageSourcePropType, selected: ImageSourcePropType] | undefined> = {
  Home: [homeIcon, homeSelectedIcon],
  Mine: [mineIcon, mineSelectedIcon],
};

/** The operator's icon, or for the fixed tabs the app's own. */
export function TabIcon({tab, isSelected}: {tab: Tab; isSelected: boolean}) {
  const address = isSelected ? tab.selectedIcon : tab.icon;
  const source = address ? {uri: address} : OWN_ICONS[tab.name]?.[isSelected ? 1 : 0];
  return source ? <Picture source={source} style={{width: 22, height: 22}} /> : null;
}
