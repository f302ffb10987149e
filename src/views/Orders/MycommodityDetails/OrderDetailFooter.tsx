import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {BuyerOrder} from '@/api/types/order';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {CancelOrderPopup} from '../actions/CancelOrderPopup';
import {useOrderActions} from '../actions/useOrderActions';
import {OrderAmount} from '../OrderAmount';
import {auditLevel, dueAmount, type Progress} from '../orderState';
import {type FooterDeed, footerDeeds} from './footer';
import {ReceiptPopup} from './ReceiptPopup';
import type {OrderPayment} from './useOrderPayment';

type Props = {
  order: BuyerOrder;
  progress: Progress;
  categoryIndex?: number;
  showCancel?: boolean;
  payment: OrderPayment;
  /** Back to the list of orders, which shows what has changed. */
  leave: () => void;
  /** Shows the order as it is now. */
  reload: () => unknown;
};

/** The next step of an order, and what else can be done with it. */
export function OrderDetailFooter({
  order,
  progress,
  categoryIndex,
  showCancel,
  payment,
  leave,
  reload,
}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [isCancelling, setIsCancelling] = useState(false);
  const [isReceiving, setIsReceiving] = useState(false);
  const actions = useOrderActions(order, {onChanged: leave, recheck: reload});
  const {orderId} = order;

  const decide = (auditState: 0 | 1) => () => {
    const status = auditLevel(order);
    if (status) navigation.navigate('Feedback', {orderId, status, auditState, Index: categoryIndex});
  };
  const text = formatMessage;
  const buttons: Record<FooterDeed, BottomButton> = {
    cancel: {label: text({id: 'order.order.off'}), plain: true, onPress: () => setIsCancelling(true)},
    pay: {label: text({id: 'order.detail.toPay'}), loading: payment.isBusy, onPress: payment.choose},
    reject: {label: text({id: 'order.footBut.noAudit'}), plain: true, onPress: decide(0)},
    pass: {label: text({id: 'order.footBut.audit'}), onPress: decide(1)},
    submit: {
      label: text({id: 'order.footBut.sub'}),
      loading: actions.isSubmitting,
      onPress: actions.submit,
    },
    receive: {label: text({id: 'order.footBut.sure'}), onPress: () => setIsReceiving(true)},
    received: {label: text({id: 'order.footBut.sureed'}), disabled: true, onPress: () => {}},
    remove: {
      label: text({id: 'order.detail.del'}),
      plain: true,
      loading: actions.isRemoving,
      onPress: actions.remove,
    },
    buyAgain: {
      label: text({id: 'order.footBut.buyAgain'}),
      plain: true,
      loading: actions.isBuying,
      onPress: actions.buyAgain,
    },
    evaluate: {
      label: text({id: 'order.footBut.evaluation'}),
      plain: true,
      onPress: () => navigation.navigate('EvaluatingManage'),
    },
    followParcels: {
      label: text({id: 'order.footBut.logisticsView'}),
      onPress: () => navigation.navigate('MycommodityDetailsLogistics', {dataSource: order.deliveries ?? []}),
    },
  };
  // What the order no longer allows, since it was done on another phone for example, isn't asked for any more.
  const deeds = footerDeeds(order, progress, showCancel);

  return (
    <>
      <BottomBar buttons={deeds.map(deed => buttons[deed])}>
        {deeds.includes('pay') && (
          <View style={styles.due}>
            <Text style={styles.label}>{text({id: 'order.pay.this'})}</Text>
            <OrderAmount isGrouped order={order} amount={dueAmount(order)} size={18} />
          </View>
        )}
      </BottomBar>
      <CancelOrderPopup
        visible={isCancelling && deeds.includes('cancel')}
        orderId={orderId}
        onClose={() => setIsCancelling(false)}
        onCancelled={leave}
        recheck={reload}
      />
      <ReceiptPopup
        visible={isReceiving && deeds.includes('receive')}
        orderId={orderId}
        batchNo={progress.batchNo}
        onClose={() => setIsReceiving(false)}
        onReceived={leave}
        recheck={reload}
      />
    </>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({due: {gap: 2}, label: {fontSize: 12, color: fonts.black3}});
