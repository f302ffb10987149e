/** Where each glyph stands in its font. A page that needs another one adds its line here. */
const line = {
  accountbook: 0xf3f6,
  alipay: 0xf3fb,
  arrowdown: 0xf115,
  arrowleft: 0xf116,
  arrowright: 0xf117,
  arrowup: 0xf118,
  bank: 0xf40e,
  bars: 0xf411,
  caretdown: 0xf424,
  caretleft: 0xf425,
  caretright: 0xf426,
  caretup: 0xf427,
  check: 0xf141,
  checkcircleo: 0xf429,
  clockcircleo: 0xf42f,
  close: 0xf430,
  closecircleo: 0xf431,
  creditcard: 0xf163,
  crown: 0xf446,
  down: 0xf45a,
  download: 0xf17c,
  edit: 0xf181,
  ellipsis1: 0xf45f,
  exclamationcircleo: 0xf466,
  exclefile1: 0xf475,
  fire: 0xf485,
  gift: 0xf498,
  infocirlceo: 0xf4a9,
  left: 0xf4b3,
  linechart: 0xf4b8,
  link: 0xf1eb,
  loading2: 0xf4bb,
  menufold: 0xf4c1,
  message1: 0xf1fd,
  minus: 0xf1fe,
  minuscircleo: 0xf4c4,
  paperclip: 0xf4cf,
  pdffile1: 0xf47b,
  plus: 0xf21a,
  pluscircleo: 0xf4db,
  qrcode: 0xf4e6,
  questioncircleo: 0xf4e8,
  reload1: 0xf4f4,
  right: 0xf4f6,
  scan1: 0xf500,
  truck: 0xf569,
  unknowfile1: 0xf481,
  up: 0xf534,
  upload: 0xf285,
  wallet: 0xf295,
  wechat: 0xf544,
  wordfile1: 0xf482,
};

/** Outlined glyphs that the line font fills in. */
const outlined = {
  'appstore-o': 0xf17d,
  bells: 0xf11e,
  calendar: 0xf127,
  camera: 0xf128,
  camerao: 0xf128,
  copy1: 0xf147,
  customerservice: 0xf180,
  delete: 0xf1f6,
  enviromento: 0xf198,
  eye: 0xf164,
  eyeo: 0xf163,
  filter: 0xf16e,
  hearto: 0xf181,
  home: 0xf184,
  lock: 0xf193,
  mail: 0xf196,
  phone: 0xf1b6,
  picture: 0xf185,
  search1: 0xf1d0,
  setting: 0xf1d3,
  sharealt: 0xf1d5,
  shoppingcart: 0xf1d9,
  smileo: 0xf1e2,
  sound: 0xf210,
  staro: 0xf1e5,
  tago: 0xf1ec,
  user: 0xf205,
};

/** Filled glyphs, which the line font lacks. */
const filled = {
  checkcircle: 0xf058,
  closecircle: 0xf057,
  downcircle: 0xf13a,
  exclamationcircle: 0xf06a,
  heart: 0xf004,
  infocirlce: 0xf05a,
  minuscircle: 0xf056,
  pluscircle: 0xf055,
  star: 0xf005,
};

/**
 * Codes hold for one font only: `check` is 0xf140 here but 0xf141 in the line font.
 */
const entypo = {
  check: 0xf140,
  minus: 0xf1fc,
  plus: 0xf21a,
};

/**
 * The outlined glyphs above are drawn from this font as well, so some codes stand in both tables,
 * such as `home` with 0xf184. If the font moves a glyph, both need the change.
 */
const feather = {
  award: 0xf119,
  gift: 0xf175,
  home: 0xf184,
  'map-pin': 0xf198,
  percent: 0xf1b5,
  phone: 0xf1b6,
  'rotate-ccw': 0xf1cb,
  'shopping-bag': 0xf1d8,
  truck: 0xf1fb,
  link: 0xf18e,
  search: 0xf1d0,
  camera: 0xf128,
  zap: 0xf21b,
  'zap-off': 0xf21c,
  'credit-card': 0xf151,
  lock: 0xf193,
  mail: 0xf196,
  power: 0xf1c4,
  shield: 0xf1d6,
  smartphone: 0xf1e1,
  'user-check': 0xf206,
};

const solid = {
  'grip-vertical': 0xf58e,
};

/**
 * The name under which a font is loaded and looked up. A new one also needs its file in `fileOf`.
 */
export type IconFont = 'AntDesign' | 'Entypo' | 'Feather' | 'FontAwesome5Solid';
/**
 * A code means nothing without its font: 0xf181 is `edit` in AntDesign and `hearto` in Feather.
 * That is why the two travel together.
 */
export type Glyph = {font: IconFont; code: number};

/**
 * Puts the font beside each code: `plus: 0xf21a` in Entypo becomes `plus: {font: 'Entypo', code:
 * 0xf21a}`. The cast brings back the exact names, which `Object.fromEntries` widens to any string,
 * so that a misspelt glyph is still a type error.
 */
const within = <Name extends string>(font: IconFont, codes: Record<Name, number>) =>
  Object.fromEntries(Object.entries<number>(codes).map(([name, code]) => [name, {font, code}])) as Record<
    Name,
    Glyph
  >;

/**
 * The glyphs by the name of their set, which isn't always the font that draws them: `antdesign` is
 * put together from three fonts, so `antdesign.star` comes from FontAwesome5Solid. No name stands
 * in two of its tables now; if one did, the later spread would silently win. Entypo can be reached
 * under both spellings, with the same glyphs.
 */
export const glyphs = {
  antdesign: {
    ...within('AntDesign', line),
    ...within('Feather', outlined),
    ...within('FontAwesome5Solid', filled),
  },
  entypo: within('Entypo', entypo),
  Entypo: within('Entypo', entypo),
  feather: within('Feather', feather),
  'font-awesome-5': within('FontAwesome5Solid', solid),
};
