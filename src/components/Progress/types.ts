import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

export type ProgressProps = {
  /** For "line" also several percents, the largest first. */
  percent?: number | number[];
  /** Shows the percent as a text. */
  showInfo?: boolean;
  /** For "line" also one colour for each percent. */
  strokeColor?: string | string[];
  trailColor?: string;
  strokeWidth?: number;
  /** The diameter of a circle. */
  width?: number;
  /** A text inside the bar of "line". */
  innerText?: string;
  customTextStyle?: StyleProp<TextStyle>;
  /** An element in place of the percent text. */
  customRenderText?: ReactNode;
};
