import type {Poster} from '../data/posters';
import {groundOf, onColor, PAINTS} from './colors';
import {glyphs} from './glyphs';
import {shapes} from './shapes';
import type {Paint} from './shapes/paint';

const FONT = 'font-family="sans-serif"';

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const gradient = (id: string, [from, to]: string[]) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/** The goods of that kind in a square, with the shadow that they stand in. */
function standing(kind: string, paint: Paint, x: number, y: number, size: number) {
  return `<g transform="translate(${x} ${y}) scale(${size / 200})"><ellipse cx="100" cy="174" rx="68" ry="9" fill="#1D2B3A" fill-opacity=".13"/>${shapes[kind](paint)}</g>`;
}

/** A goods photo: the goods on its department's ground, with the brand in the corner. */
export function goodsPicture(kind: string, department: number, variant: number, brand: string) {
  return svg(
    400,
    400,
    `${gradient('ground', groundOf(department))}<rect width="400" height="400" fill="url(#ground)"/>
    <circle cx="200" cy="206" r="150" fill="#FFFFFF" fill-opacity=".5"/>
    ${standing(kind, PAINTS[variant % PAINTS.length], 62, 70, 276)}
    <text x="24" y="44" ${FONT} font-size="22" font-weight="bold" fill="#2B3443" fill-opacity=".55">${brand}</text>`,
  );
}

/** A category's sign: its goods on a round ground. */
export function categoryPicture(kind: string, department: number, variant: number) {
  return svg(
    160,
    160,
    `${gradient('ground', groundOf(department))}<circle cx="80" cy="80" r="80" fill="url(#ground)"/>
    ${standing(kind, PAINTS[variant % PAINTS.length], 24, 22, 112)}`,
  );
}

/** A white line icon on a strong round ground. */
export function iconPicture(glyph: string, colors: string[]) {
  return svg(
    96,
    96,
    `${gradient('ground', colors)}<rect width="96" height="96" rx="34" fill="url(#ground)"/>
    <g transform="translate(20 20) scale(2.333)" fill="none" stroke="#FFFFFF" stroke-width="1.700" stroke-linecap="round" stroke-linejoin="round">${glyphs[glyph]}</g>`,
  );
}

/** An icon of the tab bar; the chosen one is filled. */
export function tabPicture(glyph: string, isChosen: boolean) {
  const color = isChosen ? '#00A98F' : '#909399';
  return svg(
    96,
    96,
    `<g transform="scale(4)" fill="${isChosen ? color : 'none'}" fill-opacity=".16" stroke="${color}" stroke-width="1.700" stroke-linecap="round" stroke-linejoin="round">${glyphs[glyph]}</g>`,
  );
}

/** A sign with up to three characters, for shops, malls and people. */
export function signPicture(text: string, colors: string[]) {
  const size = Math.min(80, 132 / text.length);
  return svg(
    160,
    160,
    `${gradient('ground', colors)}<rect width="160" height="160" fill="url(#ground)"/>
    <circle cx="132" cy="24" r="46" fill="#FFFFFF" fill-opacity=".14"/>
    <text x="80" y="${80 + size * 0.36}" ${FONT} font-size="${size}" font-weight="bold" fill="#FFFFFF" text-anchor="middle">${text}</text>`,
  );
}

/** A brand's name as it stands on its goods. */
export function brandPicture(name: string, color: string) {
  const width = 54 + 46 * name.length;
  return svg(
    240,
    96,
    `<g transform="translate(${(240 - width) / 2 - 18})"><circle cx="38" cy="48" r="20" fill="${color}"/><path d="M28 50l8 8 14-18" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>
    <text x="72" y="64" ${FONT} font-size="46" font-weight="bold" fill="${color}">${name}</text></g>`,
  );
}

/** Where a poster's words and goods stand, by what it is used for. */
type Format = {
  width: number;
  height: number;
  /** Place and size of the headline. */
  words: [x: number, y: number, size: number];
  /** Each goods' place and size. */
  goods: [x: number, y: number, size: number][];
  isCentred?: boolean;
};

const FORMATS: Record<string, Format> = {
  banner: {
    width: 718,
    height: 240,
    words: [40, 98, 46],
    goods: [
      [392, 78, 128],
      [588, 78, 128],
      [474, 50, 164],
    ],
  },
  tile: {
    width: 350,
    height: 248,
    words: [24, 54, 30],
    goods: [
      [150, 96, 104],
      [238, 92, 110],
    ],
  },
  head: {
    width: 750,
    height: 400,
    words: [48, 170, 54],
    goods: [
      [372, 160, 160],
      [596, 160, 160],
      [462, 122, 210],
    ],
  },
  news: {
    width: 360,
    height: 240,
    words: [0, 0, 0],
    goods: [
      [28, 66, 124],
      [208, 66, 124],
      [100, 42, 164],
    ],
  },
  screen: {
    width: 750,
    height: 1334,
    words: [375, 330, 68],
    goods: [
      [40, 640, 270],
      [440, 640, 270],
      [195, 570, 360],
    ],
    isCentred: true,
  },
};

export const isFormat = (name: string) => name in FORMATS;

export function posterPicture(format: string, {title, line, kinds, colors}: Poster) {
  const {width, height, words, goods, isCentred} = FORMATS[format];
  const [x, y, size] = words;
  const anchor = isCentred ? 'middle' : 'start';
  const paints = [PAINTS[3], PAINTS[2], onColor(colors[1])];
  return svg(
    width,
    height,
    `${gradient('ground', colors)}<rect width="${width}" height="${height}" fill="url(#ground)"/>
    <circle cx="${width * 0.8}" cy="${height * 0.52}" r="${Math.min(width, height) * 0.56}" fill="#FFFFFF" fill-opacity=".13"/>
    <circle cx="${width * 0.06}" cy="${height}" r="${Math.min(width, height) * 0.3}" fill="#FFFFFF" fill-opacity=".08"/>
    ${goods.map(([left, top, side], index) => standing(kinds[index], paints[index], left, top, side)).join('')}
    ${
      size
        ? `<text x="${x}" y="${y}" ${FONT} font-size="${size}" font-weight="bold" fill="#FFFFFF" text-anchor="${anchor}">${title}</text>
    <text x="${x}" y="${y + size * 0.95}" ${FONT} font-size="${size * 0.52}" fill="#FFFFFF" fill-opacity=".9" text-anchor="${anchor}">${line}</text>`
        : ''
    }`,
  );
}
