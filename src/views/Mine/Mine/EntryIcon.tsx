import Svg, {Path} from 'react-native-svg';
import {science} from '@/components/theme';
import {icons, type MineIcon} from './icons';

const SIZE = 30;

export function EntryIcon({name}: {name: MineIcon}) {
  const {line, accent, fill}: {line: string; accent?: string; fill?: string} = icons[name];
  const pen = {fill: 'none', strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 30 30">
      <Path d={line} stroke={science.fonts.black1} {...pen} />
      {fill && <Path d={fill} fill={science.colors.primary} />}
      {accent && <Path d={accent} stroke={science.colors.primary} {...pen} />}
    </Svg>
  );
}
