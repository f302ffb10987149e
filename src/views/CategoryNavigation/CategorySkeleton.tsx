import {StyleSheet, View} from 'react-native';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {IconGrid} from './IconGrid';
import {ProductTiles} from './ProductTile';

const nothing = () => undefined;

/** Stands for a category until the page's template has come. */
export function CategorySkeleton() {
  const styles = useStyles(createStyles);
  return (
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
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({sections: {gap: margins['margin-xs'], padding: margins['margin-xs']}});
