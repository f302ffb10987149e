/** The six colours that the palettes grow from. */
export const designColors = {
  DESIGN_RED: '#D32F2F',
  DESIGN_GREEN: '#00B37A',
  DESIGN_BLUE: '#3877FF',
  DESIGN_ORANGE: '#FF991F',
  DESIGN_VIOLET: '#5243AA',
  DESIGN_YELLOW: '#D69B5D',
} as const;

/** How much of the hue each tint keeps over white, lightest first. */
const TINTS = [0.06, 0.13, 0.3, 0.52, 0.76];
/** How much of the hue each shade keeps over black. */
const SHADES = [0.84, 0.68, 0.52, 0.38];

function mix(color: string, share: number, ground: number) {
  const channels = [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16));
  const mixed = channels.map(channel => Math.round(channel * share + ground * (1 - share)));
  return `#${mixed.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}

/** Ten colours from the palest tint to the darkest shade; position 5 is the hue itself. */
const palette = (color: string): string[] => [
  ...TINTS.map(share => mix(color, share, 255)),
  color,
  ...SHADES.map(share => mix(color, share, 0)),
];

export type PaletteName = 'red' | 'green' | 'blue' | 'orange' | 'violet' | 'yellow';

export const ThemeColor: Record<PaletteName | 'gray', string[]> = {
  red: palette(designColors.DESIGN_RED),
  green: palette(designColors.DESIGN_GREEN),
  blue: palette(designColors.DESIGN_BLUE),
  orange: palette(designColors.DESIGN_ORANGE),
  violet: palette(designColors.DESIGN_VIOLET),
  yellow: palette(designColors.DESIGN_YELLOW),
  gray: [],
};

export type PrimaryColors = {PRIMARY_COLOR?: string; SUB_PRIMARY_COLOR?: string};

export const COLOR_SYMBOL: PrimaryColors = {
  PRIMARY_COLOR: designColors.DESIGN_GREEN,
  SUB_PRIMARY_COLOR: designColors.DESIGN_BLUE,
};

/** Changes the primary colours for later readers. What the kit draws keeps the colours it started with. */
export function setTheme({PRIMARY_COLOR, SUB_PRIMARY_COLOR}: PrimaryColors) {
  Object.assign(COLOR_SYMBOL, {PRIMARY_COLOR, SUB_PRIMARY_COLOR});
}
