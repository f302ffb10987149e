/*
 * Shows the popular shops of the current city as a ranked list under a banner. `PosterPage`
 * supplies the banner, the fading header and the look of the list; this page supplies the question
 * and the cards. The banner is loaded apart from the shops, so neither waits for the other. A
 * shop's rank is simply its position in the answer.
 */
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithProducts} from '@/api/types/mall';
import {PagedList} from '@/components/PagedList';
import {ShopCreditInfo, ShopGoods, ShopItemSkeleton} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {PICTURE_HOST} from '@/settings';
import {useStores} from '@/stores';
import {PosterPage} from '../PosterPage';
import {areaText} from './areaText';
import {PlaceBadge} from './PlaceBadge';

/**
 * The column of adverts from which the banner is taken.
 */
const ADVERT_COLUMN = '52';
const DEFAULT_BANNER = `${PICTURE_HOST}/popular-shops.png`;

/** The shops that buyers in the current city like best, in their order. */
export default function PopularShop() {
  const styles = useStyles(createStyles);
  const {locationStore} = useStores();
  const adverts = useLoaded(
    () => PublicApi.getManageContentAdvertFindAllByColumnType({columnType: ADVERT_COLUMN}),
    [],
  );
  // While the adverts load there is no picture, and the poster shows its gradient and title;
  // giving the default at once would make it flash up before the advert's own. Afterwards the
  // first advert's picture is used, or the default where there is no advert or it has no picture.
  const banner = adverts.phase === 'loading' ? undefined : (adverts.data?.[0]?.imageUrl ?? DEFAULT_BANNER);

  // Reads the city at the moment of asking and not while rendering, so each question carries the
  // city that is current then.
  function askShops() {
    const {provinceCode, cityCode} = locationStore.currentCity ?? {};
    return PublicApi.getTemplateMobileMemberShopMobilePopularStore({provinceCode, cityCode});
  }
  // `list` brings the head, the content style and the scroll handler, which must all reach
  // `PagedList`: without the handler the header would never fade in.
  return (
    <PosterPage title={formatMessage({id: 'popularShop.name'})} picture={banner} fadeOver={150}>
      {list => (
        <PagedList
          {...list}
          ask={askShops}
          question={[]}
          row={shopRow}
          separator={8}
          empty={formatMessage({id: 'popularShop.empty'})}
          endText=""
          canPull={false}
          placeholder={
            <View style={styles.placeholder}>
              <ShopItemSkeleton />
              <ShopItemSkeleton />
            </View>
          }
        />
      )}
    </PosterPage>
  );
}

/**
 * The index starts at 0 and places at 1, so the first row gets place 1 and the gold badge.
 */
const shopRow = (shop: ShopWithProducts, index: number) => <PopularShopCard shop={shop} place={index + 1} />;

/**
 * The whole card is one link to the shop's home. A shop without credit points is shown with 0, and
 * an empty name gives way to the member's name.
 */
function PopularShopCard({shop, place}: {shop: ShopWithProducts; place: number}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, name, memberName, creditPoint, areas, productList} = shop;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('ShopHome', {shopId: id})}
      style={styles.card}
    >
      <View style={styles.head}>
        <PlaceBadge place={place} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.name}>
            {name || memberName}
          </Text>
          <ShopCreditInfo hideYear creditPoint={creditPoint ?? 0} />
        </View>
        <Text numberOfLines={1} style={styles.areas}>
          {areaText(areas)}
        </Text>
      </View>
      <ShopGoods goods={productList} />
    </Tappable>
  );
}

/**
 * `names` takes the room that the badge and the areas leave, and the areas get at most 34% of the
 * row, so a long list of cities is cut short before it squeezes out the name.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    placeholder: {gap: margins['margin-xs']},
    card: {
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    names: {flex: 1, gap: 6},
    name: {fontSize: 14, fontWeight: '600', color: fonts.black1},
    areas: {maxWidth: '34%', fontSize: 12, color: fonts.black3},
  });
