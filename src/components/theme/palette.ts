import {ThemeColor} from '@/components/kit/colors';

/** The kit's palettes, for styles that pick a shade of a hue by its position. */
export const ThemeColorCopy = {...ThemeColor};
