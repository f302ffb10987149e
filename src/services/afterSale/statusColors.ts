import {ThemeColor} from '@/components/kit/colors';

export type StatusColor = 'gray' | 'blue' | 'green' | 'orange' | 'red';

/** What belongs to a status code. The gateway may send codes that no table has. */
export type ByStatus<Value> = Readonly<Record<number, Value | undefined>>;

/** The colour of each status, for a `Badge` or a tag. */
export const byColor = (codes: Partial<Record<StatusColor, number[]>>): ByStatus<StatusColor> =>
  Object.fromEntries(
    Object.entries(codes).flatMap(([color, list]) => list.map(code => [code, color as StatusColor])),
  );

const GRAY: [string, string] = ['#606266', '#EBECF0'];

/** Text and ground of each status as a chip. */
export const chipColors = (colors: ByStatus<StatusColor>): ByStatus<[text: string, ground: string]> =>
  Object.fromEntries(
    Object.entries(colors).map(([code, color]) => {
      const palette = ThemeColor[color ?? 'gray'];
      return [code, palette.length ? [palette[5], palette[0]] : GRAY];
    }),
  );
