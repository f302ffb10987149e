import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {theme} from '../theme';
import {useIconFont} from './fonts';
import {type Glyph, glyphs} from './glyphs';

type Glyphs = typeof glyphs;

/** The name of a glyph of the default family. */
export type IconName = keyof Glyphs['antdesign'];

type Choice =
  | {type?: 'antdesign'; name: IconName}
  | {[Type in keyof Glyphs]: {type: Type; name: keyof Glyphs[Type]}}[keyof Glyphs];

export type IconsProps = Choice & {
  size?: number;
  color?: string;
  /** Style of the glyph itself. */
  iconStyle?: StyleProp<TextStyle>;
  /** Style of the element around it. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** What a tap on the glyph does, for people who listen to their phone. */
  accessibilityLabel?: string;
  /** What it opens is in force, though folded away: a search, a filter. */
  'aria-selected'?: boolean;
  testID?: string;
};

/** The filled glyphs' font draws them larger than the line font does. */
const SOLID_SCALE = 0.88;

/** One glyph of an icon font. It keeps its place while the font loads. */
export function Icons(props: IconsProps) {
  const {
    type = 'antdesign',
    name,
    size = 24,
    color = theme.colors.font2,
    iconStyle,
    style,
    onPress,
    ...rest
  } = props;
  const {font, code} = (glyphs[type] as Record<string, Glyph>)[name];
  const ready = useIconFont(font);
  const glyph = (
    <Text
      accessible={false}
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[
        styles.glyph,
        {width: size, height: size, lineHeight: size, color},
        {fontFamily: font, fontSize: font === 'FontAwesome5Solid' ? size * SOLID_SCALE : size},
        iconStyle,
      ]}
    >
      {ready ? String.fromCharCode(code) : ''}
    </Text>
  );
  if (!onPress) {
    return (
      <View {...rest} accessible={Boolean(rest.accessibilityLabel)} style={[styles.box, style]}>
        {glyph}
      </View>
    );
  }
  return (
    <Tappable
      accessibilityLabel={name}
      hitSlop={Math.max(0, (44 - size) / 2)}
      {...rest}
      onPress={() => onPress()}
      style={[styles.box, style]}
      fade={0.6}
    >
      {glyph}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center'},
  glyph: {textAlign: 'center', fontWeight: 'normal', fontStyle: 'normal', includeFontPadding: false},
});
