import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {AddressCard} from '@/components/AddressCard';
import {Empty} from '@/components/Empty';
import {InputScrollView} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import {receiverText} from '@/services/order/delivery';
import {formatMessage} from '@/services/text';
import {useOpening} from '@/services/useOpening';
import {AmountRows} from './AmountRows';
import {ChoiceCard} from './ChoiceCard';
import {OrderPanels} from './OrderPanels';
import {SubmitOrderBar} from './SubmitOrderBar';
import {useOrderInPreparation} from './useOrderInPreparation';
import {usePanel} from './usePanel';
import {VendorGoodsCard} from './VendorGoodsCard';

/**
 * The order before it is sent: where it goes, what is in it, what it costs and how it is paid. Who buys something else
 * meanwhile, from a friend's link for example, comes back here with a new order.
 */
export default function ConfirmOrder() {
  return <OrderInPreparation key={useOpening()} />;
}

const OrderInPreparation = observer(function OrderInPreparation() {
  const styles = useStyles(createStyles);
  const preparation = useOrderInPreparation();
  const {order, obstacle, canDeliver, isOpening, isSettling, payment, payWay, delivery} = preparation;
  const panel = usePanel();
  const shops = Object.entries(order.lines).filter(([, lines]) => lines.length);

  const content = () => (
    <>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        {preparation.needsAddress && (
          <AddressCard
            addressInfo={{...order.address, fullAddress: receiverText(order.address)}}
            hasOtherAddress={false}
          />
        )}
        {shops.map(([key, lines]) => (
          <VendorGoodsCard
            key={key}
            mall={order.mall}
            lines={lines}
            choice={order.deliveries[key]}
            dates={delivery.dates[key]}
            outOfReach={order.address?.id ? lines.filter(line => !delivery.reaches(line)) : []}
            onShowGoods={lines => panel.open({kind: 'goods', lines})}
            onShowDelivery={line => panel.open({kind: 'delivery', shop: key, line})}
            onShowTime={() => panel.open({kind: 'time', shop: key})}
            onRemark={remark => preparation.wish(key, {remark})}
          />
        ))}
        <ChoiceCard
          order={order}
          payWay={payWay?.payChannelName}
          needsPayWay={Boolean(payment?.required)}
          onOpen={kind => panel.open({kind})}
        />
        <AmountRows
          amounts={order.amounts}
          isFreightKnown={preparation.isFreightKnown}
          payNodes={payment?.payNodes}
        />
      </InputScrollView>
      <SubmitOrderBar
        order={order}
        obstacle={obstacle}
        canDeliver={canDeliver}
        isSettling={isSettling}
        onRefused={preparation.renew}
      />
      <OrderPanels panel={panel} preparation={preparation} />
    </>
  );

  return (
    <Page title={formatMessage({id: 'confirmOrder.comfirm'})}>
      {!shops.length ? (
        <Empty customStyle={styles.empty} description={formatMessage({id: 'confirmOrder.nothing'})} />
      ) : isOpening ? (
        <View style={styles.content}>
          <SkeletonBlock.Card row={2} />
          <SkeletonBlock.Card row={4} />
          <SkeletonBlock.Card row={4} />
        </View>
      ) : (
        content()
      )}
      <LoadingOverlay />
    </Page>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    empty: {flexGrow: 1},
  });
