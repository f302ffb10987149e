import type {Theme} from '@/components/theme';

/** The two looks that the operator can give a page header. */
export const STYLE_THEME = {default: 'default', science: 'science'} as const;

/** The look that a template's `style` stands for: 1 for science, any other number for the default. */
export const lookOf = (style?: number) => STYLE_THEME[style === 1 ? 'science' : 'default'];

/** What the parts of a header are drawn with in each look. */
export const createLooks = ({colors, fonts}: Theme) => ({
  default: {
    /** Behind the mall's name: the page shows through. */
    head: 'transparent',
    /** Behind the categories, and behind a header that floats above the page. */
    ground: colors.background,
    name: fonts.black1,
    frame: colors.primary,
    button: {height: 32, paddingHorizontal: 12},
    category: fonts.black2,
    current: colors.primary,
  },
  science: {
    head: colors.primary,
    ground: colors.primary,
    name: '#FFFFFF',
    frame: '#FFFFFF',
    button: {height: 28, paddingHorizontal: 14},
    category: 'rgba(255, 255, 255, 0.6)',
    current: '#FFFFFF',
  },
});

export type HeaderLook = ReturnType<typeof createLooks>['default'];

export const DARK_MARK = '#252D37';
export const LIGHT_MARK = '#FFFFFF';

/** Light marks on the coloured ground of the science look, else dark ones. */
export const markColor = (style?: number) => (lookOf(style) === STYLE_THEME.science ? LIGHT_MARK : DARK_MARK);
