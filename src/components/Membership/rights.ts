import type {ComponentProps} from 'react';
import type {Icons} from '@/components/kit';
import {ThemeColor} from '@/components/kit';
import type {TextId} from '@/services/text';

type FeatherIcon = Extract<ComponentProps<typeof Icons>, {type: 'feather'}>['name'];

type RightKind = {
  icon: FeatherIcon;
  colors: readonly [string, string];
  /** Stands behind the right's amount. */
  word: TextId;
  explanation: TextId;
  tag: {text: string; ground: string};
};

/** What a member may have, by `rightTypeEnum`. */
export const RIGHT_KINDS: Record<number, RightKind | undefined> = {
  1: {
    icon: 'percent',
    colors: ['#FF9A8B', '#EF5350'],
    word: 'member.yh.zk',
    explanation: 'member.jyyf_get.zk',
    tag: {text: ThemeColor.red[5], ground: ThemeColor.red[0]},
  },
  2: {
    icon: 'rotate-ccw',
    colors: ['#7FB2FF', '#3A6BE8'],
    word: 'member.yh.fx',
    explanation: 'member.jyyf_get.fx',
    tag: {text: ThemeColor.blue[5], ground: ThemeColor.blue[0]},
  },
  3: {
    icon: 'gift',
    colors: ['#FFD068', '#F2A01E'],
    word: 'member.yh.jf',
    explanation: 'member.jyyf_get.jf',
    tag: {text: '#A56B00', ground: ThemeColor.yellow[0]},
  },
};

type LevelLook = {
  /** Behind the head of the centre, from top to bottom. */
  fade: readonly [string, string];
  card: readonly [string, string];
  text: string;
};

/** The looks of the levels 1 to 5. */
const LEVEL_LOOKS: LevelLook[] = [
  {fade: ['#D9978A', '#91564A'], card: ['#FBEAE5', '#EBC3B8'], text: '#91564A'},
  {fade: ['#789ECF', '#4365A2'], card: ['#EAF1FB', '#BCD0EC'], text: '#3360AD'},
  {fade: ['#C9A75F', '#9A6900'], card: ['#FDF4DC', '#EED08E'], text: '#946903'},
  {fade: ['#9CA4D5', '#55586C'], card: ['#F1F2FB', '#CBD0EA'], text: '#55586C'},
  {fade: ['#585860', '#24242A'], card: ['#55555E', '#26262C'], text: '#F4D9A5'},
];

/** An unknown level looks like the second, one above the fifth like the fifth. */
export const levelLook = (level = 0) =>
  LEVEL_LOOKS[Math.min(level || 2, LEVEL_LOOKS.length) - 1] ?? LEVEL_LOOKS[1];
