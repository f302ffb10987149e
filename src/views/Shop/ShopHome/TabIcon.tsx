import {Icons} from '@/components/kit';
import {Picture} from '@/components/Picture';
import type {ShopTab} from './tabs';

type Props = {tab: ShopTab; isSelected: boolean; color: string};

/** The shop's own icon, or for the fixed tabs a drawing in the tab's colour. */
export function TabIcon({tab: {name, icon, selectedIcon}, isSelected, color}: Props) {
  const address = isSelected ? selectedIcon : icon;
  if (address) return <Picture source={{uri: address}} style={{width: 22, height: 22}} />;
  return (
    <Icons type="feather" name={name === 'ShopIndex' ? 'shopping-bag' : 'award'} size={22} color={color} />
  );
}
