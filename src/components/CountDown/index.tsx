import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Text, View} from '@/components/kit';
import {type FormattedTime, formatSeconds} from './formatSeconds';
import {useSecondsLeft} from './useSecondsLeft';

export type {FormattedTime};

type Props = {
  /** Seconds to count down; another number starts anew. Whatever is no number does not count. */
  count?: number | null;
  /** How the time is written, from DD, HH, mm and ss. */
  format?: string;
  /** The seconds left at which `onFinish` is called. */
  min?: number;
  onFinish?: (left: number) => void;
  onClick?: () => void;
  /** Draws the time in a way of its own; when it gives nothing, the written time stands. */
  children?: ReactNode | ((left: number, time: FormattedTime) => ReactNode);
};

const secondsOf = (count: unknown) => (Number.isFinite(count) ? (count as number) : 0);

/** The time that is left for something, second by second. */
export function CountDown({count, format = 'HH:mm:ss', min = 0, onFinish, onClick, children}: Props) {
  const [left, start] = useSecondsLeft(secondsOf(count), min);
  const [followed, setFollowed] = useState(count);
  // A time that can't be told is NaN, which equals nothing, not even itself.
  if (!Object.is(count, followed)) {
    setFollowed(count);
    start(secondsOf(count));
  }

  const isCounting = Number.isFinite(count);
  const finish = useRef(onFinish);
  finish.current = onFinish;
  useEffect(() => {
    if (isCounting && left === min) finish.current?.(left);
  }, [isCounting, left, min]);

  const time = formatSeconds(left, format);
  const drawn = typeof children === 'function' ? children(left, time) : undefined;
  return (
    <View role="timer" onPress={onClick}>
      {drawn || <Text style={{fontSize: 14, fontVariant: ['tabular-nums']}}>{time.formatTimeString}</Text>}
    </View>
  );
}
