import {Rating} from '@/components/kit';

type Props = {
  /** Of the comments on the shop's trades; without one no star is lit. */
  average?: number | null;
  size?: number;
};

/** Five stars, lit up to the whole part of a shop's average. */
export const ShopStars = ({average, size = 12}: Props) => (
  <Rating
    disabled
    count={5}
    size={size}
    betweenSize={1}
    value={Math.floor(average || 0) - 1}
    style={{flex: 0}}
  />
);
