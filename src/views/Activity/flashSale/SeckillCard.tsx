import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Commodity} from '@/components/Commodity';
import {CountDown} from '@/components/CountDown';
import {Price} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {ACTIVITY_SECKILL_NUMBER} from '@/services/order/activityKinds';
import {formatMessage, type TextId} from '@/services/text';
import {activityOf, type PromotionGoods} from '../promotionGoods';
import {StockLine} from '../StockLine';
import {type SaleState, saleState} from './saleWindow';

const CAPTION: Record<SaleState['status'], TextId> = {
  waiting: 'discount.seckill.start',
  open: 'discount.seckill.closes',
  over: 'discount.seckill.over',
};

/** Goods on flash sale, with the time until the sale opens or closes. */
export function SeckillCard({goods}: {goods: PromotionGoods}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {name, image, price, discount, productId, skuId} = goods;
  const activity = activityOf(goods, ACTIVITY_SECKILL_NUMBER);
  const {state, refresh} = useSaleState(goods.secKillStartTime, goods.secKillEndTime, activity?.endTime);

  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate('StocksSourcingDetail', {
          commodityId: productId,
          skuId,
          activityId: activity?.id,
          activityType: ACTIVITY_SECKILL_NUMBER,
        })
      }
    >
      <Commodity
        mode="horizontal"
        name={name}
        image={image}
        extra={
          <>
            <Price price={price} discount={discount} />
            <StockLine {...goods} tells="left" />
          </>
        }
        footer={
          <View style={styles.footer}>
            <CountDown count={state?.seconds} onFinish={refresh}>
              {(left, {formatTimeString}) => (
                <Text numberOfLines={1} style={styles.time}>
                  {formatMessage({id: CAPTION[state?.status ?? 'waiting']})}
                  {left > 0 && formatTimeString}
                </Text>
              )}
            </CountDown>
            <Text numberOfLines={1} style={[styles.buy, state?.status !== 'open' && styles.closed]}>
              {formatMessage({id: 'discount.sel.secKill'})}
            </Text>
          </View>
        }
      />
    </Tappable>
  );
}

/** Where the sale stands; nothing while its times are not known. */
function useSaleState(opens?: number, closes?: number, ends?: number) {
  const find = () => (opens && closes ? saleState({opens, closes, ends}) : undefined);
  const [state, setState] = useState(find);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `find` reads only the times.
  useEffect(() => setState(find()), [opens, closes, ends]);
  return {state, refresh: () => setState(find())};
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderRadius: 14,
      overflow: 'hidden',
      backgroundColor: colors.border,
    },
    time: {paddingLeft: 8, fontSize: 10, color: fonts.black2, fontVariant: ['tabular-nums']},
    buy: {
      flexShrink: 0,
      paddingHorizontal: 8,
      borderRadius: 14,
      fontSize: 12,
      lineHeight: 28,
      color: '#FFFFFF',
      backgroundColor: colors.promotion,
    },
    closed: {backgroundColor: '#F5A3AB'},
  });
