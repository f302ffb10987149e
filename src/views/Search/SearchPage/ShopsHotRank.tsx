import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithProducts} from '@/api/types/mall';
import {PreviewImage} from '@/components/PreviewImage';
import {isOpenShop, ShopCreditInfo} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {HotRank} from './HotRank';
import {HIGHEST_CREDIT_FIRST} from './shops';

/** The shops that are trusted most in the buyer's city. */
export const ShopsHotRank = observer(function ShopsHotRank() {
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  const shops = useLoaded(
    () =>
      PublicApi.getTemplateMobileMemberShopMobileMemberShopList({
        current: 1,
        pageSize: 9,
        orderType: HIGHEST_CREDIT_FIRST,
        provinceCode,
        cityCode,
      }),
    [provinceCode, cityCode],
    {keepsOld: true},
  );
  return (
    <HotRank title={formatMessage({id: 'searchView.shopsHotRank.title'})} of={shops}>
      {/* A closed shop keeps its place in the rank. */}
      {(row, place) => isOpenShop(row) && <RankedShop key={row.id ?? place} shop={row} place={place} />}
    </HotRank>
  );
});

const MEDALS = [
  {text: 'searchView.shopsHotRank.level.1', color: '#FDA41A'},
  {text: 'searchView.shopsHotRank.level.2', color: '#A7A5A6'},
  {text: 'searchView.shopsHotRank.level.3', color: '#DD8E5F'},
] as const;

function RankedShop({shop, place}: {shop: ShopWithProducts; place: number}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, logo, name, memberName, creditPoint, registerYears, productList} = shop;
  const medal = MEDALS[place - 1];
  const goods = productList?.[0];
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('ShopHome', {shopId: id})}
      style={styles.card}
    >
      <PreviewImage source={logo} width={40} height={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name || memberName}
          </Text>
          <Text style={[styles.place, medal && {color: '#FFFFFF', backgroundColor: medal.color}]}>
            {medal ? formatMessage({id: medal.text}) : place}
          </Text>
        </View>
        <ShopCreditInfo creditPoint={creditPoint ?? 0} registerYears={registerYears ?? 0} />
      </View>
      {goods && (
        <View style={styles.goods}>
          <PreviewImage source={goods.mainPic} width={52} height={52} />
          <Text numberOfLines={1} style={styles.price}>
            {`${formatMessage({id: 'searchView.shopsHotRank.yearText.price'})}${goods.min ?? 0}`}
          </Text>
        </View>
      )}
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      height: 82,
      paddingHorizontal: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.border,
    },
    texts: {flex: 1, gap: 8},
    line: {flexDirection: 'row', alignItems: 'center', gap: 6},
    name: {flexShrink: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    place: {
      flexShrink: 0,
      minWidth: 18,
      paddingHorizontal: 5,
      borderRadius: 4,
      overflow: 'hidden',
      textAlign: 'center',
      fontSize: 10,
      lineHeight: 16,
      color: fonts.black2,
      backgroundColor: colors.border,
    },
    goods: {borderRadius: 4, overflow: 'hidden'},
    price: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      textAlign: 'center',
      fontSize: 10,
      lineHeight: 14,
      color: '#FFFFFF',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
  });
