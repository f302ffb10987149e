import {margins, paddings} from './spacing';

/** The theme that every page and shared widget draws with. */
export const science = {
  dark: false,
  colors: {
    background: '#FFF',
    border: '#F4F5F7',
    card: 'rgb(255, 255, 255)',
    notification: 'rgb(255, 59, 48)',
    /** Brand green: buttons, active tabs, selected marks. */
    primary: '#00A98F',
    /** Pale brand tint behind chosen items, labels and light buttons. */
    primary_d: '#EBF9F6',
    skeletonColor: '#F2F2F2',
    /** Ground of fields and small buttons on a white card. */
    field: '#F7F8FA',
    /** An edge that has to be seen on a white ground. */
    line: '#DCDFE6',
    /** Whatever a promotion wants seen: prices, counts, chosen marks. */
    promotion: '#EF3346',
    /** What is wrong with an entry. */
    fault: '#F4333C',
    text: 'rgb(28, 28, 30)',
    secondary: '#2266EE',
    colorV2: '#EBF9F6',
  },
  fonts: {
    /** Main text. */
    black1: '#303133',
    /** Secondary text. */
    black2: '#606266',
    /** Hints and captions. */
    black3: '#909399',
    /** Placeholders, arrows, the last line of a list. */
    black4: '#C0C4CC',
    disabled: '#C8C9CC',
  },
  /** The white ground on which a page groups what belongs together. */
  card: {borderRadius: 8, backgroundColor: 'rgb(255, 255, 255)'},
  /** From one colour into another, for gradients. */
  fades: {promotion: ['#F87362', '#EF3346'] as const},
  margins,
  paddings,
};

/** A second set of colours that no page selects. */
export const dark = {
  dark: true,
  colors: {
    background: 'rgb(1, 1, 1)',
    border: 'rgb(39, 39, 41)',
    card: 'rgb(18, 18, 18)',
    notification: 'rgb(255, 69, 58)',
    primary: 'rgb(10, 132, 255)',
    text: 'rgb(229, 229, 231)',
    secondary: '#2266EE',
  },
};

export type Theme = typeof science;
