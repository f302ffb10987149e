import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {GradualRows} from '@/components/GradualRows';
import {Loaded} from '@/components/Loaded';
import {_normalizeList, ProductCard, type ProductCardRecord} from '@/components/ProductCard';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {productPageOf} from '@/services/productPage';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {recommendedGoods} from './recommendedGoods';

/** What else the mall has. Without an answer the page does without it. */
export const RecommendedGoods = observer(function RecommendedGoods({isForPoints}: {isForPoints: boolean}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {shopAndSite, currentMemberSuperChannel} = useStores().userStore;
  const goods = useLoaded(
    () => recommendedGoods(shopAndSite, currentMemberSuperChannel, isForPoints),
    [shopAndSite, currentMemberSuperChannel, isForPoints],
  );
  if (goods.phase === 'failed') return null;
  const open = ({id, priceType}: ProductCardRecord) =>
    navigation.push(productPageOf(priceType), {commodityId: id});
  return (
    <Loaded of={goods} isSection empty={null}>
      {({data}) => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {`- ${formatMessage({id: 'payOrder.recommend'})} -`}
          </Text>
          <GradualRows
            data={_normalizeList(data)}
            columns={2}
            rowHeight={290}
            rowStyle={styles.row}
            keyOf={({id}) => id}
            renderItem={item => (
              <View style={styles.card}>
                <ProductCard type="larger" data={item} onClickItem={open} />
              </View>
            )}
          />
        </>
      )}
    </Loaded>
  );
});

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      paddingVertical: paddings['padding-m'],
      textAlign: 'center',
      fontSize: 15,
      fontWeight: '600',
      color: fonts.black1,
    },
    row: {
      flexDirection: 'row',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      marginBottom: margins['margin-xs'],
    },
    card: {flex: 1},
  });
