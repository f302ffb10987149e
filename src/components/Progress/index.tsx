import {View} from 'react-native';
import {science} from '@/components/theme';
import {Arc} from './Arc';
import {Line} from './Line';
import type {ProgressProps} from './types';

export {circumference} from './circumference';

type Props = ProgressProps & {type?: 'line' | 'circle' | 'semicircle'};

/** How far something has come. */
export function Progress({
  type = 'line',
  showInfo = true,
  strokeColor = science.colors.primary,
  trailColor = '#EDEEEF',
  strokeWidth = 4,
  width = 88,
  ...rest
}: Props) {
  const {percent} = rest;
  const first = (Array.isArray(percent) ? percent[0] : percent) || 0;
  const shown = {...rest, showInfo, strokeColor, trailColor, strokeWidth, width};
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(Math.max(first, 0), 100)}
    >
      {type === 'line' && <Line {...shown} />}
      {type === 'circle' && <Arc {...shown} isHalf={false} />}
      {type === 'semicircle' && <Arc {...shown} isHalf />}
    </View>
  );
}
