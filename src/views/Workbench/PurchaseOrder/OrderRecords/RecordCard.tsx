import {StyleSheet, Text, View} from 'react-native';
import type {PurchaseOrderRow} from '@/api/types/order';
import {Badge} from '@/components/Badge';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {recordBadgeIn, type StateTable} from '../../document';
import {OrderCard} from '../OrderCard';
import {EXTERNAL_STATE} from '../orderStates';

const FINISHED = 14;

/** Here only what has come to its end is green: payments that go on are not. */
const STATE: StateTable = {
  ...EXTERNAL_STATE,
  ...Object.fromEntries([5, 10, 23, 24].map(code => [code, {...EXTERNAL_STATE[code]!, badge: 'orange'}])),
  22: {...EXTERNAL_STATE[22]!, badge: 'blue'},
};

/** A purchase order among all others. */
export function RecordCard({order}: {order: PurchaseOrderRow}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, externalState, receivingTimes = 0} = order;
  return (
    <Tappable
      accessibilityRole="link"
      fade={0.9}
      onPress={() => navigation.navigate('PurchaseOrderInquireDetail', {id})}
      style={styles.card}
    >
      <OrderCard order={order} totalLabel="workbench.zhifujine：" />
      <View style={styles.foot}>
        {typeof externalState === 'number' && <Badge {...recordBadgeIn(STATE, externalState)} />}
        {(receivingTimes >= 1 || externalState === FINISHED) && (
          <Text style={styles.afterSale}>{formatMessage({id: 'shop.sales.application'})}</Text>
        )}
      </View>
    </Tappable>
  );
}

const createStyles = ({card, colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, paddingHorizontal: paddings['padding-s']},
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
      minHeight: 44,
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    afterSale: {fontSize: 12, color: colors.primary},
  });
