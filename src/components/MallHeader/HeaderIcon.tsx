import Svg, {Path} from 'react-native-svg';

/** The marks of the page headers, as lines on a field of 24 by 24. */
const LINES = {
  person: 'M12 12a4.25 4.25 0 1 0 0-8.5 4.25 4.25 0 0 0 0 8.5ZM4 20.5c.6-3.9 3.7-5.8 8-5.8s7.4 1.9 8 5.8',
  clipboard: 'M8.5 4.8H5.2v15.7h13.6V4.8h-3.3M8.5 3.2h7v3.6h-7zM8.7 11.5h6.6M8.7 15.5h4.4',
  bell: 'M6 16.8V10.6a6 6 0 0 1 12 0v6.2l1.6 1.7H4.4zM9.8 18.6a2.3 2.3 0 0 0 4.4 0M12 4.5V2.8',
  menu: 'M4 6.5h16M4 12h16M4 17.5h16',
  pin: 'M12 21.2c4.6-4.5 7-8 7-11.1a7 7 0 1 0-14 0c0 3.1 2.4 6.6 7 11.1ZM12 12.6a2.6 2.6 0 1 0 0-5.2 2.6 2.6 0 0 0 0 5.2Z',
  swap: 'M4 9h15.5L15 4.8M20 15H4.5L9 19.2',
};

export type MarkName = keyof typeof LINES;

type Props = {name: MarkName; color: string; size?: number};

export const HeaderIcon = ({name, color, size = 20}: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.7}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d={LINES[name]} />
  </Svg>
);
