import {DefaultTheme} from '@react-navigation/native';
import {science} from '@/components/theme';

/** What the page stack and the tab bar draw their own parts with. */
export const navigationTheme = {...DefaultTheme, dark: science.dark, colors: science.colors};
