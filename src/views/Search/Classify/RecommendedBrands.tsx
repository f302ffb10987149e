import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Category} from '@/api/types/commodity';
import {LoadMore} from '@/components/LoadMore';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {BrandsOfCategory} from './useBrandsOfCategory';

type Props = {category: Category; brands: BrandsOfCategory};

/** Some brands of a category, on the card above what the category holds. Without any there is no card. */
export function RecommendedBrands({category, brands: {loaded, want}}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id: categoryId, name: categoryName} = category;
  const brands = loaded[categoryId];
  useEffect(() => {
    want(categoryId);
  }, [categoryId, want]);

  if (brands?.length === 0) return null;
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'search.brand.recommend'})}
      </Text>
      {brands === null && <LoadMore onRetry={() => want(categoryId)} />}
      <View style={styles.brands}>
        {brands === undefined &&
          [1, 2, 3, 4].map(place => <View key={place} testID="waiting" style={[styles.brand, styles.box]} />)}
        {brands?.map(({id: brandId, name: brandName, logoUrl}) => (
          <Tappable
            key={brandId}
            accessibilityRole="link"
            accessibilityLabel={brandName}
            onPress={() =>
              navigation.navigate('SearchPage', {type: 1, brandId, brandName, categoryId, categoryName})
            }
            style={styles.brand}
          >
            <ProgressiveImage fullSource={{uri: logoUrl}} resizeMode="contain" style={styles.logo} />
          </Tappable>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    title: {marginBottom: margins['margin-xs'], fontSize: 14, fontWeight: '600', color: fonts.black1},
    brands: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
    brand: {width: '31%', aspectRatio: 100 / 56.4},
    logo: {flex: 1, borderRadius: 4, backgroundColor: colors.field},
    box: {borderRadius: 4, backgroundColor: colors.skeletonColor},
  });
