import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {GradualRows} from '@/components/GradualRows';
import {PullRefreshScroll} from '@/components/kit';
import {NearScreenProvider, useNearScreen} from '@/components/NearScreen';
import {type Theme, useStyles} from '@/components/theme';
import {usePull} from '@/services/usePull';
import {blocksOf} from './blocks';
import {EmptyList} from './EmptyList';
import {ListBlock} from './ListBlock';
import {useList, useWatched} from './ListContext';
import type {ShopCoupons} from './ShopCoupons';
import {ShopHead} from './ShopHead';

const GUESTS_PULL = 2000;

/** About how high they are, until they are drawn. */
const HEAD_HEIGHT = 72;
const LINE_HEIGHT = 140;

type Props = {isLoggedIn: boolean; coupons: ShopCoupons; onShowCoupons: (shopKey: string) => void};

/** The purchase list, a card for each vendor. Only what is near the screen is drawn. */
export const ListRows = observer(function ListRows({isLoggedIn, coupons, onShowCoupons}: Props) {
  const styles = useStyles(createStyles);
  const list = useList();
  const {waiting, look} = useNearScreen();
  const cards = useWatched(
    ({shops}) => Object.entries(shops).map(([shopKey, {commodity}]) => ({shopKey, lines: commodity.length})),
    [],
  );
  const pull = usePull(() =>
    isLoggedIn ? list.load() : new Promise(resolve => setTimeout(resolve, GUESTS_PULL)),
  );
  return (
    <PullRefreshScroll
      {...pull}
      style={styles.list}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onScroll={look}
      onContentSizeChange={look}
    >
      <NearScreenProvider value={waiting}>
        {isLoggedIn && cards.length ? (
          <GradualRows
            data={cards}
            keyOf={({shopKey}) => shopKey}
            rowHeight={({lines}) => HEAD_HEIGHT + lines * LINE_HEIGHT}
            renderItem={({shopKey}) => (
              <View style={styles.card}>
                <ShopHead shopKey={shopKey} coupons={coupons} onShowCoupons={onShowCoupons} />
                <Blocks shopKey={shopKey} />
              </View>
            )}
          />
        ) : (
          <EmptyList isLoggedIn={isLoggedIn} />
        )}
      </NearScreenProvider>
    </PullRefreshScroll>
  );
});

const Blocks = observer(function Blocks({shopKey}: {shopKey: string}) {
  const blocks = useWatched(({shops}) => (shops[shopKey] ? blocksOf(shops[shopKey]) : []), [shopKey]);
  return (
    <GradualRows
      data={blocks}
      keyOf={({key}) => key}
      rowHeight={({ids}) => ids.length * LINE_HEIGHT}
      renderItem={block => <ListBlock shopKey={shopKey} block={block} />}
    />
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {flex: 1},
    content: {flexGrow: 1, paddingBottom: paddings['padding-s']},
    card: {
      marginTop: margins['margin-xs'],
      marginHorizontal: margins['margin-xs'],
      paddingBottom: paddings['padding-xs'],
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
  });
