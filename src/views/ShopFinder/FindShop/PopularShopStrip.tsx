/*
 * Shows the popular shops of the current city as a sideways row of cards under a title, with a
 * link to the full `PopularShop` page. The city comes from the location store and the answer
 * passes through `Loaded` to one `PopularCard` for each shop, which opens that shop's home.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithProducts} from '@/api/types/mall';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {PreviewImage} from '@/components/PreviewImage';
import {ShopStars} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

/** The shops that buyers in the current city like best, side by side. */
export const PopularShopStrip = observer(function PopularShopStrip() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // Read while rendering inside an observer, so a change of city in the store renders the strip
  // again. Without a city both codes are undefined and the question goes out without a place.
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  // The codes are listed as dependencies because the question is built from them; left out, the
  // strip would keep the shops of the former city.
  const shops = useLoaded(
    () => PublicApi.getTemplateMobileMemberShopMobilePopularStore({provinceCode, cityCode}),
    [provinceCode, cityCode],
  );
  // Three cards with an empty picture, used both while loading and when there are no shops. They
  // share their styles with the real cards, so the strip holds its place on the page.
  const blanks = (
    <View style={styles.cards}>
      {[1, 2, 3].map(place => (
        <View key={place} style={styles.card}>
          <PreviewImage width={40} height={40} />
        </View>
      ))}
    </View>
  );
  // The title and the link stand outside `Loaded`, so they can be used whatever becomes of the
  // question. A shop without an id gets its place in the row as its key.
  return (
    <View style={styles.strip}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'findShop.shop.Popularity'})}
        </Text>
        <Tappable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => navigation.navigate('PopularShop')}
          style={styles.all}
        >
          <Text style={styles.allText}>{formatMessage({id: 'findShop.all.all'})}</Text>
          <Icons name="right" size={12} color={science.fonts.black3} />
        </Tappable>
      </View>
      <Loaded of={shops} isSection empty={blanks} placeholder={blanks}>
        {rows => (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
            {rows.map((shop, place) => (
              <PopularCard key={shop.id ?? place} shop={shop} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
});

/**
 * The name falls back with `||`, so an empty name also gives way to the member's name. A shop
 * without an average shows the number 0, while `ShopStars` gets the missing value as it is.
 */
function PopularCard({shop}: {shop: ShopWithProducts}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, logo, name, memberName, avgTradeCommentStar} = shop;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('ShopHome', {shopId: id})}
      style={styles.card}
    >
      <PreviewImage source={logo} width={40} height={40} />
      <Text numberOfLines={1} style={styles.name}>
        {name || memberName}
      </Text>
      <View style={styles.rating}>
        <Text style={styles.average}>{avgTradeCommentStar ?? 0}</Text>
        <ShopStars average={avgTradeCommentStar} />
      </View>
    </Tappable>
  );
}

/**
 * `cards` lays out both the blanks and the content of the scroll view. `minHeight` matters most
 * for a blank card, whose picture is only 40 high: without it the strip would grow when the shops
 * arrive.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    strip: {paddingVertical: paddings['padding-s']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: margins['margin-s'],
      paddingHorizontal: paddings['padding-s'],
    },
    title: {fontSize: 16, fontWeight: '600', color: fonts.black1},
    all: {flexDirection: 'row', alignItems: 'center', gap: 2},
    allText: {fontSize: 12, color: fonts.black3},
    cards: {flexDirection: 'row', gap: margins['margin-xs'], paddingHorizontal: paddings['padding-s']},
    card: {
      width: 152,
      minHeight: 112,
      justifyContent: 'space-between',
      gap: margins['margin-xxs'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    name: {fontSize: 14, color: fonts.black1},
    rating: {flexDirection: 'row', alignItems: 'center', gap: 4},
    average: {fontSize: 12, fontWeight: '600', color: '#F59A1B'},
  });
