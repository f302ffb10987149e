import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {Category} from '@/api/types/commodity';
import {Carousel} from '@/components/Carousel';
import {PageBars} from '@/components/Carousel/PageBars';
import {FrameText} from '@/components/FrameText';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {arrayGroupsByCount} from '@/services/utilities';

const PER_ROW = 4;
const PER_PAGE = 2 * PER_ROW;

/** The categories of the points goods, eight on a page. */
export function CategoryNav({categories}: {categories: Category[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const firstWidth = useWindowDimensions().width - 2 * spacing['margin-xs'];
  const pages = arrayGroupsByCount(categories, PER_PAGE);
  return (
    <Carousel
      data={pages}
      firstWidth={firstWidth}
      loop={false}
      style={[styles.card, {height: categories.length > PER_ROW ? 200 : 100}]}
      renderItem={page => (
        <View style={styles.page}>
          {page.map(({id, name, imageUrl}) => (
            <Tappable
              key={id}
              accessibilityRole="link"
              onPress={() => navigation.navigate('IngralCommodityList', {categoryId: id, categoryName: name})}
              style={styles.category}
              fade={0.6}
            >
              <PreviewImage source={imageUrl} width={48} height={48} borderRadius={24} />
              <FrameText numberOfLines={1} style={styles.name}>
                {name}
              </FrameText>
            </Tappable>
          ))}
        </View>
      )}
    >
      {current => <PageBars count={pages.length} current={current} />}
    </Carousel>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderRadius: 8, backgroundColor: colors.background},
    page: {flexDirection: 'row', flexWrap: 'wrap', paddingTop: paddings['padding-s']},
    category: {width: `${100 / PER_ROW}%`, height: 88, alignItems: 'center', gap: margins['margin-xs']},
    name: {paddingHorizontal: 4, fontSize: 12, lineHeight: 16, color: fonts.black2},
  });
