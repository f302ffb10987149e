import {StyleSheet, View} from 'react-native';
import {SectionCard} from '@/components/SectionCard';
import {spacing} from '@/components/theme';
import {IconGrid} from './IconGrid';
import {ProductTiles} from './ProductTile';

const nothing = () => undefined;

/** Stands for a category until the page's template has come. */
export const CategorySkeleton = () => (
  <View style={styles.sections}>
    <SectionCard>
      <IconGrid columns={5} picture={{width: 40, height: 40, borderRadius: 20}} onClick={nothing} />
    </SectionCard>
    {[1, 2].map(strip => (
      <SectionCard key={strip}>
        <ProductTiles onClick={nothing} />
      </SectionCard>
    ))}
    <SectionCard>
      <IconGrid columns={4} picture={{width: 64, height: 36}} onClick={nothing} />
    </SectionCard>
  </View>
);

const styles = StyleSheet.create({sections: {gap: spacing['margin-xs'], padding: spacing['margin-xs']}});
