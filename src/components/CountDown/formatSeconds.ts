const twoDigits = (count: number) => String(count).padStart(2, '0');

export type FormattedTime = {
  formatTime: {day: number; hour: number; minute: number; second: number};
  formatTimeString: string;
};

/**
 * Writes seconds after a pattern of DD, HH, mm and ss. What the pattern leaves out goes into the next smaller field:
 * a day becomes 24 more hours.
 */
export function formatSeconds(seconds: number, format: string): FormattedTime {
  if (!(seconds > 0)) {
    return {formatTime: {day: 0, hour: 0, minute: 0, second: 0}, formatTimeString: '00:00:00'};
  }
  const whole = Math.floor(seconds);
  const formatTime = {
    day: Math.floor(whole / 86_400),
    hour: Math.floor(whole / 3600) % 24,
    minute: Math.floor(whole / 60) % 60,
    second: whole % 60,
  };

  let formatTimeString = format;
  let carried = 0;
  const fields = [
    ['DD', formatTime.day, 24],
    ['HH', formatTime.hour, 60],
    ['mm', formatTime.minute, 60],
    ['ss', formatTime.second, 0],
  ] as const;
  for (const [field, own, smallerOnes] of fields) {
    const count = own + carried;
    const hasField = formatTimeString.includes(field);
    if (hasField) formatTimeString = formatTimeString.replace(field, twoDigits(count));
    carried = hasField ? 0 : count * smallerOnes;
  }
  return {formatTime, formatTimeString};
}
