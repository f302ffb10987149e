import Svg, {Path} from 'react-native-svg';
import {science} from '@/components/theme';
import {type EntryIconName, icons} from './icons';

export type {EntryIconName};

/** The picture of a shortcut: dark lines, and what stands out in the brand's green. */
export function EntryIcon({name, size = 30}: {name: EntryIconName; size?: number}) {
  const {line, accent, fill}: {line: string; accent?: string; fill?: string} = icons[name];
  const pen = {fill: 'none', strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 30 30">
      <Path d={line} stroke={science.fonts.black1} {...pen} />
      {fill && <Path d={fill} fill={science.colors.primary} />}
      {accent && <Path d={accent} stroke={science.colors.primary} {...pen} />}
    </Svg>
  );
}
