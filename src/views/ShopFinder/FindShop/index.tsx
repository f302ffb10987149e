/*
 * Puts together the page for finding shops: one paged list whose head holds the search entry, the
 * popular shops, the category tabs and the button for the order. City, category and order are the
 * three inputs of the list's question, and a change of one of them starts the list over. The
 * category tabs and the action sheet only set state here; the popular strip asks for itself.
 * Scrolling feeds a second header that fades in over the list with its own search entry.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithProducts} from '@/api/types/mall';
import {ActionSheet} from '@/components/ActionSheet';
import {Header, useFadingHeader} from '@/components/Header';
import {Icons} from '@/components/kit';
import {PagedList} from '@/components/PagedList';
import {isOpenShop, ShopItem, ShopItemSkeleton} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {useIsMainTab} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {ALL_CATEGORIES, FirstCategoryTabs} from './FirstCategoryTabs';
import {PopularShopStrip} from './PopularShopStrip';
import {ShopSearchEntry} from './ShopSearchEntry';

/**
 * Used for the question, for the paging and for the end text, which have to agree on it.
 */
const PAGE_SIZE = 8;

/** The orders by credit, as the gateway numbers them. */
const ORDERS = [
  {text: 'findShop.Unlimited.Unlimited', orderType: 0},
  {text: 'findShop.credit.low', orderType: 2},
  {text: 'findShop.credit.to_high', orderType: 1},
] as const;

/** Where a buyer looks for shops: by name, among the popular ones, by what they sell, by their credit. */
export default observer(function FindShop() {
  const styles = useStyles(createStyles);
  const isMainTab = useIsMainTab();
  // The list reports its scrolling to `fading.onScroll`; `isShown` and `style` then decide whether
  // and how the second header is drawn.
  const fading = useFadingHeader(60);
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  // Lives here and not in the tabs because the list's question depends on it.
  const [categoryId, setCategoryId] = useState(ALL_CATEGORIES);
  // The same order chosen anew asks anew.
  const [order, setOrder] = useState({orderType: 2});
  // Only opens and closes the action sheet; the chosen order is kept apart in `order`.
  const [isChoosing, setIsChoosing] = useState(false);

  // The dependencies are compared by identity. `order` is an object made anew by each choice, so
  // choosing the same order again asks again, while tapping the chosen category sets the same
  // number and changes nothing. `categoryId || undefined` turns `ALL_CATEGORIES`, which is 0, into
  // no category at all.
  const list = usePagedList(
    current =>
      PublicApi.getTemplateMobileMemberShopMobileMemberShopList({
        current,
        pageSize: PAGE_SIZE,
        orderType: order.orderType,
        provinceCode,
        cityCode,
        categoryId: categoryId || undefined,
      }),
    [provinceCode, cityCode, categoryId, order],
    {pageSize: PAGE_SIZE},
  );

  // Given to the list as its head, so all of this scrolls away with the rows. That is why the
  // search entry is needed a second time in the fading header. On a main tab there is no page to
  // go back to, so the left button is left out.
  const head = (
    <>
      <Header
        statusBar
        hasLeft={!isMainTab}
        title={formatMessage({id: 'search.shop.find'})}
        backgroundColor={science.colors.primary}
      />
      <View style={styles.search}>
        <View style={styles.searchPanel}>
          <ShopSearchEntry />
        </View>
      </View>
      <PopularShopStrip />
      <LinearGradient colors={['#FFFFFF', 'rgba(255, 255, 255, 0)']}>
        <FirstCategoryTabs categoryId={categoryId} onChange={setCategoryId} />
      </LinearGradient>
      <Tappable
        accessibilityRole="button"
        fade={0.6}
        onPress={() => setIsChoosing(true)}
        style={styles.credit}
      >
        <Text style={styles.creditText}>{formatMessage({id: 'findShop.credit.credit'})}</Text>
        <Icons name="caretdown" size={12} color={science.fonts.black3} />
      </Tappable>
    </>
  );
  // The end text appears only beyond the first page: with 8 rows it is empty, with 9 it is shown.
  // Closed shops count in that number, since `shopRow` leaves them out only when drawing. The
  // fading header comes after the list so that it lies on top of it. Each action carries its
  // `orderType` along with its name, so `onSelect` needs no lookup.
  return (
    <View style={styles.page}>
      <PagedList
        list={list}
        head={head}
        row={shopRow}
        onScroll={fading.onScroll}
        canPull={false}
        empty={formatMessage({id: 'findShop.info.now_no'})}
        endText={list.rows.length > PAGE_SIZE ? `${formatMessage({id: 'findShop.more.no'})}~` : ''}
        placeholder={
          <View>
            {[1, 2].map(place => (
              <View key={place} style={styles.shop}>
                <ShopItemSkeleton />
              </View>
            ))}
          </View>
        }
      />
      {fading.isShown && (
        <Header
          transparent
          statusBar
          isTitleWide
          hasLeft={!isMainTab}
          title={<ShopSearchEntry style={styles.overlaySearch} />}
          style={fading.style}
        />
      )}
      <ActionSheet
        useModal
        visible={isChoosing}
        title={formatMessage({id: 'findShop.credit.credit'})}
        actions={ORDERS.map(({text, orderType}) => ({name: formatMessage({id: text}), orderType}))}
        cancelText={formatMessage({id: 'findShop.btn.off'})}
        onSelect={({orderType}) => setOrder({orderType})}
        onClose={() => setIsChoosing(false)}
      />
    </View>
  );
});

/** A closed shop counts among the rows of its page, but isn't shown. */
const shopRow = (shop: ShopWithProducts) => isOpenShop(shop) && <ShopRow shop={shop} />;

/**
 * A component of its own because it calls a hook, which `shopRow`, a plain function that may
 * return false, must not do.
 */
function ShopRow({shop}: {shop: ShopWithProducts}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.shop}>
      <ShopItem {...shop} />
    </View>
  );
}

/**
 * The search panel has the page's colour and rounded upper corners; behind them shows the primary
 * colour of `search`, which continues that of the header. `credit` is only as wide as its text but
 * at least 44 high, so that it is easy to hit.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    search: {backgroundColor: colors.primary},
    searchPanel: {
      padding: paddings['padding-s'],
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: colors.border,
    },
    overlaySearch: {flex: 1, marginLeft: margins['margin-xs']},
    credit: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 44,
      paddingHorizontal: paddings['padding-m'],
    },
    creditText: {fontSize: 14, color: fonts.black1},
    shop: {marginHorizontal: margins['margin-xs'], marginBottom: margins['margin-xs']},
  });
