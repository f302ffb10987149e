/*
 * Picks how the rows of a recommendation tab are drawn and where a tap on them leads. The kind of
 * the first row decides for the whole list, which then goes to one of four components. Goods are
 * normalized and given to the product list; shops, brands and news go through `GradualRows`, each
 * with its own row height and with the row's id as key.
 */
import {type ReactElement, useMemo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Brand} from '@/api/types/commodity';
import type {RecommendationRow} from '@/api/types/mall';
import {BrandGroupCard} from '@/components/BrandGroupCard';
import {GradualRows} from '@/components/GradualRows';
import {ageOf} from '@/components/NewsCard';
import {PictureCard} from '@/components/PictureCard';
import {_normalizeList, ProductCardList} from '@/components/ProductCard';
import {ShopItem} from '@/components/ShopItem';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';

/**
 * Narrows the union by its `dataType`: `Rows<2>` is an array of shop rows only.
 */
type Rows<Type> = Extract<RecommendationRow, {dataType: Type}>[];

/** The rows of the current recommendation tab; the first one tells what they all are. */
export function RecommendationRows({rows}: {rows: RecommendationRow[]}): ReactElement | null {
  // The casts below are not checked at run time, so a caller must pass rows of a single kind.
  switch (rows[0]?.dataType) {
    case 1:
      return <QualityRecommendGoods data={rows as Rows<1>} />;
    case 2:
      return <QualityRecommendShops data={rows as Rows<2>} />;
    case 3:
      return <QualityRecommendBrands data={rows as Rows<3>} />;
    case 4:
      return <QualityRecommendNews data={rows as Rows<4>} />;
    // An empty list ends here too, as it has no first row to ask.
    default:
      return null;
  }
}

function QualityRecommendGoods({data}: {data: Rows<1>}) {
  // Normalized again only when the rows change, so a mere redraw hands the list the same array.
  const goods = useMemo(() => _normalizeList(data), [data]);
  return <ProductCardList type="larger" dataSource={goods} />;
}

/**
 * The fields for `ShopItem` are picked by name, so `dataType` and whatever else a row carries are
 * not passed on as props.
 */
function QualityRecommendShops({data}: {data: Rows<2>}) {
  const styles = useStyles(createStyles);
  return (
    <GradualRows
      data={data}
      rowHeight={240}
      rowStyle={styles.row}
      keyOf={({id}) => id}
      renderItem={({id, name, memberName, logo, creditPoint, registerYears, productList}) => (
        <ShopItem {...{id, name, memberName, logo, creditPoint, registerYears, productList}} />
      )}
    />
  );
}

function QualityRecommendBrands({data}: {data: Rows<3>}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // Takes the brand that was tapped, not the group around it, and renames its fields for the
  // search page: `{id: 71, name: '晨光'}` becomes `{brandId: 71, brandName: '晨光'}`.
  const open = ({id: brandId, name: brandName}: Brand) =>
    navigation.navigate('SearchPage', {brandId, brandName});
  return (
    <GradualRows
      data={data}
      rowHeight={130}
      rowStyle={styles.row}
      keyOf={({id}) => id}
      renderItem={({name, imageUrl, brandList}) => (
        <BrandGroupCard name={name} picture={imageUrl} brands={brandList} onOpen={open} />
      )}
    />
  );
}

function QualityRecommendNews({data}: {data: Rows<4>}) {
  const styles = useStyles(createStyles);
  return (
    <GradualRows
      data={data}
      rowHeight={112}
      rowStyle={styles.row}
      keyOf={({id}) => id}
      renderItem={news => <RecommendedNews news={news} />}
    />
  );
}

/**
 * A component of its own rather than part of `renderItem`, because it calls hooks.
 */
function RecommendedNews({news}: {news: Rows<4>[number]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // A missing `readCount` is shown as 0. The column name is tested through `Boolean`, since `&&`
  // would otherwise pass an empty name on as a child, and React Native takes text only inside
  // `Text`.
  const {id, imageUrl, title, columnName, readCount} = news;
  return (
    <PictureCard
      picture={imageUrl}
      width={120}
      height={80}
      name={title}
      onPress={() => navigation.navigate('InformationDetail', {informationId: id})}
    >
      {Boolean(columnName) && (
        <Text numberOfLines={1} style={styles.column}>
          {columnName}
        </Text>
      )}
      <View style={styles.newsFoot}>
        <Text style={styles.hint}>{ageOf(news)}</Text>
        <Text style={styles.hint}>{joinTexts(readCount ?? 0, formatMessage({id: 'shop.other.browse'}))}</Text>
      </View>
    </PictureCard>
  );
}

/**
 * One sheet serves all the components above; `row` gives shops, brands and news the same spacing.
 * In `column`, `alignSelf` keeps the label as wide as its text instead of stretching it over the
 * card.
 */
const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {gap: 8, marginHorizontal: margins['margin-xs'], marginBottom: margins['margin-xs']},
    column: {
      alignSelf: 'flex-start',
      paddingHorizontal: 4,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 15,
      color: '#4279DF',
      backgroundColor: '#F0F8FF',
    },
    newsFoot: {flexDirection: 'row', justifyContent: 'space-between'},
    hint: {fontSize: 11, color: fonts.black3},
  });
