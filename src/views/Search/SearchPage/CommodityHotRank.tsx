import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {HotRank} from './HotRank';

const BEST_SELLING = 1;

/** The goods that sell best in the buyer's city. */
export const CommodityHotRank = observer(function CommodityHotRank() {
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  const goods = useLoaded(
    () =>
      PublicApi.postSearchMobileShopEnterpriseGetCommodityList({
        current: 1,
        pageSize: 9,
        orderType: BEST_SELLING,
        provinceCode,
        cityCode,
      }),
    [provinceCode, cityCode],
    {keepsOld: true},
  );
  return (
    <HotRank title={formatMessage({id: 'searchView.commodityHotRank.title'})} of={goods}>
      {(row, place) => <RankedGoods key={row.id ?? place} goods={row} place={place} />}
    </HotRank>
  );
});

/** Gold, silver and bronze for the first three. */
const MEDALS = ['#F5A623', '#9AA5B1', '#C98A5E'];

function RankedGoods({
  goods: {id, name, mainPic, priceType, sold},
  place,
}: {
  goods: Commodity;
  place: number;
}) {
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => jmpProductDetail(Number(priceType), {commodityId: id, card: {name, picture: mainPic}})}
      style={styles.row}
    >
      <PreviewImage source={mainPic} width={72} height={72} />
      <View style={styles.texts}>
        <Text style={[styles.place, place <= MEDALS.length && {backgroundColor: MEDALS[place - 1]}]}>
          {`${formatMessage({id: 'searchView.commodityHotRank.top'})}${place}`}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.sold}>
          {joinTexts(numFormat(sold), formatMessage({id: 'searchView.commodityHotRank.text'}))}
        </Text>
      </View>
    </Tappable>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: margins['margin-s']},
    texts: {flex: 1, justifyContent: 'space-between', paddingVertical: 2},
    place: {
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 16,
      fontWeight: '600',
      color: '#FFFFFF',
      backgroundColor: fonts.black4,
    },
    name: {fontSize: 14, color: fonts.black1},
    sold: {fontSize: 12, color: fonts.black3},
  });
