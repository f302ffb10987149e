/*
 * Draws a white line glyph on a small round gradient. The promotion's number selects both: its
 * entry in `MARKETING_TYPE_LIST` names a colour, which `BADGE_COLORS` turns into the gradient, and
 * the same position in `GLYPHS` gives the path. The two lists must therefore stay in the same
 * order.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {BADGE_COLORS, DEFAULT_COLOR, MARKETING_TYPE_LIST} from './kinds';

/** One line drawing for each kind of promotion, in the order of their numbers. */
const GLYPHS = [
  'M8 3.6l1.3 2.8 3 .4-2.2 2.1.6 3L8 10.5l-2.7 1.4.6-3-2.2-2.1 3-.4z',
  'M8 4v7.5M4.8 8.5L8 11.7l3.2-3.2',
  'M4.5 4.5h7v7h-7zM6.4 8h3.2',
  'M11 5l-6 6M5.5 5.5h.01M10.5 10.5h.01',
  'M4.5 4.5h7v7h-7zM9.3 6.7L6.7 9.3',
  'M5.2 4L8 7.6 10.8 4M8 7.6V12M5.8 8.2h4.4M5.8 10.1h4.4',
  'M8 12a4 4 0 100-8 4 4 0 000 8zM9.4 6.6L6.6 9.4',
  'M4.2 7h7.6v5H4.2zM8 7v5M8 7C6.3 7 5.4 4.2 6.8 4.2S8 7 8 7s0-2.8 1.2-2.8S9.7 7 8 7z',
  'M3.8 5.3h8.4v1.8a.9.9 0 000 1.8v1.8H3.8V8.9a.9.9 0 000-1.8zM8.8 6.6v2.8',
  'M4 6.6h5.4V12H4zM6.6 6.4V4H12v5.4H9.6',
  'M8 4.5v7M4.5 8h7',
  'M9 3.5L5 9h2.8L7 12.5 11 7H8.2z',
  'M6.2 7.2a1.5 1.5 0 100-3 1.5 1.5 0 000 3zM3.5 11.8c0-1.9 1.1-2.9 2.7-2.9s2.7 1 2.7 2.9M10 4.4a1.5 1.5 0 010 2.7M10.8 9.1c1.1.3 1.8 1.2 1.8 2.7',
  'M4 6.3h7.6L9.8 4.5M12 9.7H4.4l1.8 1.8',
  'M4.3 7.4a3.8 3.8 0 016.6-1.9M11.7 8.6a3.8 3.8 0 01-6.6 1.9M11 3.7v1.9H9.1M5 12.3v-1.9h1.9',
  'M8 12a4 4 0 100-8 4 4 0 000 8zM8 5.9V8l1.5 1',
  'M8 4c1.5 0 2.4 1.6 2.4 4S9.5 12 8 12s-2.4-1.6-2.4-4S6.5 4 8 4z',
  'M8 3.8l4 2-4 2-4-2zM4 8l4 2 4-2M4 10.1l4 2 4-2',
  'M4.4 11.6l3.8-3.8M7.2 5.8l3 3 1.6-1.6-3-3z',
];

/** The round badge of a kind of promotion that has no picture of its own. */
export function KindBadge({type}: {type: number}) {
  // Numbers start at 1 and the lists at 0, so type 4 reads index 3. Type 0 reads index -1, finds
  // nothing and falls back to the default colour; it has no glyph either, which leaves a plain
  // disc.
  const color = MARKETING_TYPE_LIST[type - 1]?.color ?? DEFAULT_COLOR;
  // The view box matches the drawn size, so one unit of a path is one point. The paths are
  // outlines and are stroked, not filled.
  return (
    <LinearGradient colors={BADGE_COLORS[color]} style={styles.badge}>
      <Svg width={16} height={16} viewBox="0 0 16 16">
        <Path
          d={GLYPHS[type - 1]}
          fill="none"
          stroke="#FFFFFF"
          strokeWidth={1.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </LinearGradient>
  );
}

/**
 * The radius is half the side, which makes the square a circle; the clipping keeps the content
 * inside it.
 */
const styles = StyleSheet.create({badge: {width: 16, height: 16, borderRadius: 8, overflow: 'hidden'}});
