import {ScrollView, StyleSheet} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import {FrameText} from '@/components/FrameText';
import {Loaded} from '@/components/Loaded';
import {LoadMore} from '@/components/LoadMore';
import {PreviewImage} from '@/components/PreviewImage';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {goodsOf} from '@/services/goodsSource';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {LAYOUT_TYPE, type SellerLayout} from '@/stores/shopTypes';

/** The categories that the shop sells in. Each leads to its goods. */
export function CategoryCard({profile, type}: {profile: ShopProfile; type: SellerLayout}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const shopId = type === LAYOUT_TYPE.shop ? profile.id : profile.memberId;
  const categories = useLoaded(() => goodsOf(type, shopId)?.loadCategories(), [type, shopId]);
  return (
    <SectionCard title={formatMessage({id: 'shopView.about.cardTitle'})} bodyStyle={styles.body}>
      <Loaded isSection of={categories} placeholder={<LoadMore loading />}>
        {rows => (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.categories}
          >
            {rows.map(({id: categoryId, name: categoryName, imageUrl}) => (
              <Tappable
                key={categoryId}
                accessibilityRole="link"
                onPress={() => navigation.navigate('ShopSearch', {shopId, categoryId, categoryName, type})}
                style={styles.category}
              >
                <PreviewImage source={imageUrl} width={72} height={72} />
                <FrameText numberOfLines={1} style={styles.name}>
                  {categoryName}
                </FrameText>
              </Tappable>
            ))}
          </ScrollView>
        )}
      </Loaded>
    </SectionCard>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {paddingHorizontal: 0},
    categories: {gap: margins['margin-s'], paddingHorizontal: paddings['padding-s']},
    category: {width: 72, gap: 6},
    name: {fontSize: 12, textAlign: 'center', color: fonts.black1},
  });
