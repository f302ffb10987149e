import {View} from 'react-native';
import {Rating} from '@/components/kit';

const COUNT = 5;
const GAP = 1;

type Props = {
  /** Of the comments on the shop's trades; without one no star is lit. */
  average?: number | null;
  size?: number;
};

/** Five stars, lit up to the whole part of a shop's average. */
export const ShopStars = ({average, size = 12}: Props) => (
  <View style={{width: COUNT * (size + GAP), height: size}}>
    <Rating
      disabled
      count={COUNT}
      size={size}
      betweenSize={GAP}
      value={Math.floor(Number(average) || 0) - 1}
    />
  </View>
);
