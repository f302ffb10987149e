/*
 * Compares sample codes from the glyph table with the glyph maps shipped beside the fonts, so that
 * a moved glyph fails here instead of showing a wrong icon.
 */
import {type Glyph, glyphs} from './glyphs';

const maps = '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps';
/**
 * Keyed by `Glyph['font']`, so a new font doesn't compile until its map is added. The names in a
 * map are the font's own: `search1` is Feather's `search`.
 */
const fonts: Record<Glyph['font'], Record<string, number>> = {
  AntDesign: require(`${maps}/AntDesign.json`),
  Entypo: require(`${maps}/Entypo.json`),
  Feather: require(`${maps}/Feather.json`),
  FontAwesome5Solid: require(`${maps}/FontAwesome5Free.json`),
};

// Another release of the fonts may keep its glyphs elsewhere.
test.each([
  [glyphs.antdesign.arrowleft, 'arrow-left'],
  [glyphs.antdesign.caretdown, 'caret-down'],
  [glyphs.antdesign.right, 'right'],
  [glyphs.antdesign.wordfile1, 'file-word'],
  [glyphs.antdesign.search1, 'search'],
  [glyphs.antdesign.star, 'star'],
  [glyphs.antdesign.closecircle, 'times-circle'],
  [glyphs.entypo.plus, 'plus'],
  [glyphs.feather.link, 'link'],
  [glyphs['font-awesome-5']['grip-vertical'], 'grip-vertical'],
])('%j is the glyph "%s" of its font', ({font, code}, name) => expect(code).toBe(fonts[font][name]));
