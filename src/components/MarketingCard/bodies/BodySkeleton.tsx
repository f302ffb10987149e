import {useWindowDimensions, View} from 'react-native';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {useStyles} from '@/components/theme';
import {tileWidth} from './GoodsBody';
import createStyles from './styles';

/** Stands where the tiles of a promotion will be. */
export function BodySkeleton() {
  const styles = useStyles(createStyles);
  const width = tileWidth(useWindowDimensions().width);
  return (
    <View style={[styles.strip, styles.skeleton]}>
      {[0, 1, 2].map(tile => (
        <View key={tile} style={styles.skeletonTile}>
          <SkeletonBlock.Avatar width={width} height={width} borderRadius={4} />
          <SkeletonBlock.Avatar width={width / 2} height={15} />
          <SkeletonBlock.Avatar width={width * 0.7} height={32} />
        </View>
      ))}
    </View>
  );
}
