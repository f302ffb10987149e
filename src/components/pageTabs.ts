import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {science} from '@/components/theme';

/** How the tabs at the foot of a page look that has some of its own, such as a shop's home. */
export const PAGE_TABS: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarStyle: {height: 56},
  tabBarActiveTintColor: science.colors.primary,
  tabBarInactiveTintColor: science.fonts.black3,
  tabBarLabelStyle: {fontSize: 12, lineHeight: 16},
};
