import {observer} from 'mobx-react-lite';
import {StyleSheet, Text} from 'react-native';
import {Loaded} from '@/components/Loaded';
import {_normalizeList, ProductCardList} from '@/components/ProductCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {recommendedGoods} from './recommendedGoods';

/** What else the mall has. Without an answer the page does without it. */
export const RecommendedGoods = observer(function RecommendedGoods({isForPoints}: {isForPoints: boolean}) {
  const styles = useStyles(createStyles);
  const {shopAndSite, currentMemberSuperChannel} = useStores().userStore;
  const goods = useLoaded(
    () => recommendedGoods(shopAndSite, currentMemberSuperChannel, isForPoints),
    [shopAndSite, currentMemberSuperChannel, isForPoints],
  );
  if (goods.phase === 'failed') return null;
  return (
    <Loaded of={goods} isSection empty={null}>
      {({data}) => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {`- ${formatMessage({id: 'payOrder.recommend'})} -`}
          </Text>
          <ProductCardList type="larger" dataSource={_normalizeList(data)} />
        </>
      )}
    </Loaded>
  );
});

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      paddingVertical: paddings['padding-m'],
      textAlign: 'center',
      fontSize: 15,
      fontWeight: '600',
      color: fonts.black1,
    },
  });
