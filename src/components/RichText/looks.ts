import type {TextStyle} from 'react-native';
import {science} from '@/components/theme';
import type {RichElement} from './parse';

const {fonts, colors} = science;

/** What an element does to the texts in it. */
const ELEMENT_LOOKS: Record<string, TextStyle | undefined> = {
  h1: {fontSize: 22, lineHeight: 30, fontWeight: 'bold'},
  h2: {fontSize: 20, lineHeight: 28, fontWeight: 'bold'},
  h3: {fontSize: 18, lineHeight: 26, fontWeight: 'bold'},
  h4: {fontSize: 16, lineHeight: 24, fontWeight: 'bold'},
  h5: {fontWeight: 'bold'},
  h6: {fontWeight: 'bold'},
  th: {fontWeight: 'bold'},
  b: {fontWeight: 'bold'},
  strong: {fontWeight: 'bold'},
  i: {fontStyle: 'italic'},
  em: {fontStyle: 'italic'},
  u: {textDecorationLine: 'underline'},
  ins: {textDecorationLine: 'underline'},
  s: {textDecorationLine: 'line-through'},
  del: {textDecorationLine: 'line-through'},
  small: {fontSize: 12, lineHeight: 18},
  center: {textAlign: 'center'},
  blockquote: {color: fonts.black2},
  a: {color: colors.primary},
};

const COLOR = /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/]+\))$/i;
const ALIGNMENTS = ['left', 'center', 'right', 'justify'];

/** Lengths as editors write them; a size that nobody could read, or that fills the screen, is left out. */
function fontSize(value: string): TextStyle {
  const [, number, unit] = /^([\d.]+)(px|pt|em|rem)$/.exec(value) ?? [];
  const factor = {px: 1, pt: 4 / 3, em: 14, rem: 16}[unit] ?? 0;
  const size = Math.round(Number(number) * factor);
  return size >= 10 && size <= 40 ? {fontSize: size, lineHeight: Math.round(size * 1.6)} : {};
}

function declared(name: string, value: string): TextStyle {
  switch (name) {
    case 'color':
      return COLOR.test(value) ? {color: value} : {};
    case 'background-color':
      return COLOR.test(value) ? {backgroundColor: value} : {};
    case 'font-size':
      return fontSize(value);
    case 'font-weight':
      return {fontWeight: value === 'bold' || Number(value) >= 600 ? 'bold' : 'normal'};
    case 'font-style':
      return {fontStyle: value === 'italic' ? 'italic' : 'normal'};
    case 'text-align':
      return ALIGNMENTS.includes(value) ? {textAlign: value as TextStyle['textAlign']} : {};
    case 'text-decoration':
    case 'text-decoration-line':
      if (value.includes('underline')) return {textDecorationLine: 'underline'};
      return value.includes('line-through') ? {textDecorationLine: 'line-through'} : {};
    default:
      return {};
  }
}

/** How an element's own texts look: by its kind, its old-style attributes and its style. */
export function lookOf({tag, attributes}: RichElement): TextStyle {
  const {style = '', align = '', color = ''} = attributes;
  const look = {...ELEMENT_LOOKS[tag], ...declared('text-align', align), ...declared('color', color)};
  for (const declaration of style.split(';')) {
    const [name, value] = declaration.split(/:(.*)/s).map(part => part.trim().toLowerCase());
    if (value) Object.assign(look, declared(name, value));
  }
  return look;
}
