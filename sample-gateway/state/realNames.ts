import {kept} from '../route';

type RealName = Record<'name' | 'cardNo' | 'frontUrl' | 'backUrl', string>;

/** Members whose identity card is known. */
export const realNames = kept(
  () =>
    new Map<number, RealName>([
      [
        3001,
        {
          name: '林夏',
          cardNo: '3301**********2846',
          frontUrl: '/pictures/tile/card-front.svg',
          backUrl: '/pictures/tile/card-back.svg',
        },
      ],
    ]),
);
