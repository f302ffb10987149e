import type {Paint} from './shapes/paint';

/** The soft ground behind a department's goods, from the upper left to the lower right. */
const GROUNDS = [
  ['#F0F8FF', '#CFE6FA'],
  ['#F3F1FF', '#D8D4F8'],
  ['#FFF8E8', '#FBE3B4'],
  ['#EFFAF3', '#CBEBD6'],
  ['#FFF5EE', '#F8DCC8'],
  ['#F1F6F4', '#D0E0DA'],
  ['#F8F6E9', '#E6E0B8'],
  ['#EDFBFB', '#C3ECEA'],
  ['#FFF3EC', '#FFD6BF'],
  ['#FFF3F7', '#FBD2DF'],
];

export const groundOf = (department: number) => GROUNDS[department % GROUNDS.length];

/** Goods of one category stand side by side, so neighbours are painted differently. */
export const PAINTS: Paint[] = [
  {main: '#22B599', dark: '#0E7B68', light: '#C4F1E6'},
  {main: '#FF7B66', dark: '#CF4A35', light: '#FFDAD2'},
  {main: '#4A84EE', dark: '#2655B0', light: '#D3E2FF'},
  {main: '#F8B63C', dark: '#C47F17', light: '#FFEBC2'},
  {main: '#5C677B', dark: '#343D4D', light: '#D5DBE5'},
  {main: '#9B7DE8', dark: '#694ABB', light: '#E6DCFF'},
  {main: '#EE86AC', dark: '#BC4E78', light: '#FFDDE9'},
];

/** On a strong ground goods are drawn in white and the ground's own tints. */
export const onColor = (tint: string): Paint => ({main: '#FFFFFF', dark: tint, light: '#FFE7A8'});
