import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import type {RowTools} from '@/components/FilteredList';
import {type Theme, useStyles} from '@/components/theme';
import {type AppParams, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useOrderActions} from '../actions/useOrderActions';
import {GroupBuyCountdown} from '../GroupBuyCountdown';
import {type CardButton, cardButtons} from './cardButtons';
import type {ListedOrder} from './orderTabs';

type Props = {
  order: ListedOrder;
  tools: RowTools<ListedOrder>;
  /** What the order's page is told when a step is taken there. */
  page: AppParams['MycommodityDetails'];
  onCancel: () => void;
};

const TABS_WITH_GROUPS = ['0', '5'];
const ENDED: Record<number, TextId | undefined> = {3: 'order.group.failed', 4: 'order.group.succeeded'};
const QUIET = ['cancel', 'afterSales', 'followParcels'];

/** What can be done with the order of a card, the one next step in green. */
export function OrderCardActions({order, tools, page, onCancel}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderId, orderMode, promotionStatus = 0} = order;
  const group = useGroupTime(order);
  const actions = useOrderActions(order, {
    onChanged: () => tools.renew(order),
    recheck: () => tools.renew(order),
    onBought: () => navigation.navigate('Purchase'),
  });
  const buttons = cardButtons(order, tools.tab);
  const hasGroup = Boolean(order.showInvite) && TABS_WITH_GROUPS.includes(tools.tab);
  if (!buttons.length && !hasGroup) return null;

  const deeds: Record<CardButton['does'], () => unknown> = {
    open: () => navigation.navigate('MycommodityDetails', page),
    buyAgain: actions.buyAgain,
    remove: actions.remove,
    refund: actions.refund,
    cancel: onCancel,
    evaluate: () => navigation.navigate('EvaluatingManage'),
    afterSales: () => navigation.navigate('ApplyAs', {orderId, orderMode}),
    followParcels: () => navigation.navigate('MycommodityDetailsLogistics', {dataSource: order.deliveries}),
  };
  const busy: Partial<Record<CardButton['does'], boolean>> = {
    buyAgain: actions.isBuying,
    remove: actions.isRemoving,
    refund: actions.isRefunding,
  };
  const ended = ENDED[promotionStatus];

  return (
    <View style={styles.row}>
      {hasGroup && (
        <View style={styles.group}>
          <GroupBuyCountdown
            endTime={group?.endTime}
            missing={group?.num}
            ended={ended && <Text style={styles.ended}>{formatMessage({id: ended})}</Text>}
          />
        </View>
      )}
      <View style={styles.buttons}>
        {buttons.map(({label, does, isMain}, place) => (
          <AppButton
            // biome-ignore lint/suspicious/noArrayIndexKey: two audits have one label.
            key={place}
            round
            size="small"
            type={QUIET.includes(does) ? undefined : 'primary'}
            plain={!isMain}
            loading={busy[does]}
            onPress={deeds[does]}
          >
            {formatMessage({id: label})}
          </AppButton>
        ))}
      </View>
    </View>
  );
}

function useGroupTime({orderId, groupTimes}: ListedOrder) {
  const [groups, setGroups] = useState<Awaited<typeof groupTimes>>();
  useEffect(() => {
    groupTimes?.then(setGroups);
  }, [groupTimes]);
  return groups?.find(group => group.orderId === orderId);
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    // Long buttons stand below the time.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginTop: margins['margin-s'],
    },
    // The time finds its place free when it comes.
    group: {minHeight: 40, justifyContent: 'center'},
    ended: {fontSize: 12, color: fonts.black3},
    buttons: {
      flexGrow: 1,
      // Not by shrinking: a phone would squeeze them beside the time in place of wrapping them.
      maxWidth: '100%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
    },
  });
