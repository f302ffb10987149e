import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {PlatformPressable} from '@react-navigation/elements';
import {StyleSheet, Text} from 'react-native';
import {science} from '@/components/theme';

/** How the tabs at the foot of a page look that has some of its own, such as a shop's home. */
export const PAGE_TABS: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarStyle: {height: 56},
  tabBarActiveTintColor: science.colors.primary,
  tabBarInactiveTintColor: science.fonts.black3,
  // One on which a finger rests opens, too, and so does one whose tap a busy phone notices late.
  tabBarButton: props => <PlatformPressable {...props} onLongPress={props.onPress} />,
};

/** So large a name of four Chinese letters stands in a fifth of a small phone's width. */
const LARGEST = 14;

/** The name of such a tab, `tabBarLabel` of its options: it grows as far as the bar has room. */
export const tabLabel =
  (label: string, fontSize = 12): BottomTabNavigationOptions['tabBarLabel'] =>
  ({color}) => (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={LARGEST / fontSize}
      style={[styles.label, {fontSize, lineHeight: fontSize + 4, color}]}
    >
      {label}
    </Text>
  );

const styles = StyleSheet.create({label: {fontWeight: '500', textAlign: 'center'}});
