import {observer} from 'mobx-react-lite';
import {FlatList, StyleSheet, View} from 'react-native';
import {PullRefreshScroll} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePull} from '@/services/usePull';
import type {ShopMessages} from '@/stores/order/shops';
import {type Block, blocksOf} from './blocks';
import {EmptyList} from './EmptyList';
import {ListBlock} from './ListBlock';
import {useList, useWatched} from './ListContext';
import type {ShopCoupons} from './ShopCoupons';
import {ShopHead} from './ShopHead';

/** A vendor's card, cut into its head and its blocks, so that only what is near the screen has to be drawn. */
type Row = {key: string; shopKey: string; block?: Block; isLast: boolean};

const rowsOf = (shops: ShopMessages): Row[] =>
  Object.entries(shops).flatMap(([shopKey, shop]) => {
    const blocks = blocksOf(shop);
    return [
      {key: shopKey, shopKey, isLast: false},
      ...blocks.map((block, index) => ({
        key: `${shopKey} ${block.key}`,
        shopKey,
        block,
        isLast: index === blocks.length - 1,
      })),
    ];
  });

const GUESTS_PULL = 2000;

type Props = {isLoggedIn: boolean; coupons: ShopCoupons; onShowCoupons: (shopKey: string) => void};

/** The lines of the purchase list, vendor by vendor. */
export const ListRows = observer(function ListRows({isLoggedIn, coupons, onShowCoupons}: Props) {
  const styles = useStyles(createStyles);
  const list = useList();
  const rows = useWatched(({shops}) => rowsOf(shops), []);
  const pull = usePull(() =>
    isLoggedIn ? list.load() : new Promise(resolve => setTimeout(resolve, GUESTS_PULL)),
  );
  return (
    <PullRefreshScroll {...pull} style={styles.list} keyboardShouldPersistTaps="handled">
      <FlatList
        data={isLoggedIn ? rows : []}
        keyExtractor={({key}) => key}
        renderItem={({item: {shopKey, block, isLast}}) => (
          <View style={[styles.part, !block && styles.first, isLast && styles.last]}>
            {block ? (
              <ListBlock shopKey={shopKey} block={block} />
            ) : (
              <ShopHead shopKey={shopKey} coupons={coupons} onShowCoupons={onShowCoupons} />
            )}
          </View>
        )}
        ListEmptyComponent={<EmptyList isLoggedIn={isLoggedIn} />}
        contentContainerStyle={styles.content}
      />
    </PullRefreshScroll>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {flex: 1},
    content: {flexGrow: 1, paddingBottom: paddings['padding-s']},
    part: {marginHorizontal: margins['margin-xs'], overflow: 'hidden', backgroundColor: colors.background},
    first: {marginTop: margins['margin-xs'], borderTopLeftRadius: 8, borderTopRightRadius: 8},
    last: {paddingBottom: paddings['padding-xs'], borderBottomLeftRadius: 8, borderBottomRightRadius: 8},
  });
