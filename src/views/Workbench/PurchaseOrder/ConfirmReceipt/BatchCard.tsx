import {StyleSheet, Text, View} from 'react-native';
import type {OrderDeliveryBatch} from '@/api/types/order';
import {AppButton} from '@/components/AppButton';
import {Badge} from '@/components/Badge';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage, joinTexts} from '@/services/text';
import {badgeIn} from '../../document';
import {BATCH_STATE, HAS_COME} from './batchStates';

type Props = {batch: OrderDeliveryBatch; onShow: () => void; onConfirm: () => void};

const TEXTS = 'workbench.purchaseOrder.common.waitComfirmCollectOrderDetail.tab.1';

/** Goods that were sent together, with what was ordered, sent and taken in. */
export function BatchCard({batch, onShow, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <CardTitle>
            {joinTexts(formatMessage({id: `${TEXTS}.titleTextStyle`}), batch.deliveryBatch ?? '')}
          </CardTitle>
        </View>
        <Badge {...badgeIn(BATCH_STATE, batch.interiorState)} />
      </View>
      {batch.orderDeliveryProducts?.map((goods, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
        <View key={position} style={styles.goods}>
          <Text numberOfLines={1} style={styles.name}>
            {goods.productName}
          </Text>
          <View style={styles.counts}>
            {[goods.purchaseCount, goods.deliverGoodsCount, goods.differenceCount, goods.storageCount].map(
              (count, index) => (
                <Text key={TITLES[index]} style={styles.count}>
                  {joinTexts(formatMessage({id: TITLES[index]}), count ?? '')}
                </Text>
              ),
            )}
          </View>
        </View>
      ))}
      <View style={styles.actions}>
        <AppButton round size="small" onPress={onShow}>
          {formatMessage({id: `${TEXTS}.button.1`})}
        </AppButton>
        {batch.interiorState === HAS_COME && (
          <AppButton round plain size="small" type="primary" onPress={onConfirm}>
            {formatMessage({id: `${TEXTS}.button.2`})}
          </AppButton>
        )}
      </View>
    </View>
  );
}

/** Ordered, sent, the difference, and what is in the warehouse. */
const TITLES = [
  `${TEXTS}.productSkuText.1`,
  `${TEXTS}.productSkuText.2`,
  `${TEXTS}.productSkuText.3`,
  `${TEXTS}.productSkuText.4`,
] as const;

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.card},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {flex: 1},
    goods: {
      gap: margins['margin-xs'],
      marginBottom: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    name: {fontSize: 14, color: fonts.black1},
    counts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: margins['margin-xxs']},
    count: {width: '50%', fontSize: 12, color: fonts.black3},
    actions: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
  });
